/*
 * Provides the two error views of the image search dialog, built on one shared layout of a badge
 * above a centred message. The general failure shows that layout alone, while the unrecognized
 * boat adds a tip box on how to take a better photo. Neither takes props or holds state, so the
 * caller decides which one applies.
 */
import { StyleSheet, Text, View } from 'react-native';

import { icons } from '@/shared/components/icons';
import { legacyColors, primitiveColors } from '@/theme';

import { PROCESSING_FAILED } from '../texts';

/**
 * The line break keeps the advice apart from the apology, whatever the width of the dialog.
 */
const NOT_RECOGNIZED =
  'Sorry, we couldn’t recognize this boat. \nTry uploading a clearer side view.';
const TIP = 'Tip: Good lighting and a plain background help us find the best match.';

const ModalError = ({ message }: { message: string }) => (
  <View testID="image-recognition-modal-error" style={styles.error}>
    <View style={styles.errorBadge}>
      <icons.ErrorIcon size={32} />
    </View>
    <Text style={styles.message}>{message}</Text>
  </View>
);

/**
 * Says nothing of the cause, so it suits any failure that has no view of its own.
 */
export const ModalBodyErrorSomethingWentWrong = () => <ModalError message={PROCESSING_FAILED} />;

export const ModalBodyErrorNotRecognized = () => (
  <View style={styles.notRecognized}>
    <ModalError message={NOT_RECOGNIZED} />
    <View style={styles.tip}>
      <View style={styles.tipBadge}>
        <icons.TipIcon size={16} fill={legacyColors.color.secondary} />
      </View>
      <Text style={styles.tipText}>{TIP}</Text>
    </View>
  </View>
);

/**
 * The views stretch or centre themselves within their parent. The tip's text may shrink, so a long
 * tip wraps beside its badge and does not push past the box.
 */
const styles = StyleSheet.create({
  error: { alignItems: 'center', gap: 16, paddingVertical: 8 },
  errorBadge: {
    width: 65,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: primitiveColors.negative[50],
  },
  message: {
    fontFamily: legacyColors.fonts.sfProDisplay,
    fontSize: 16,
    lineHeight: 24,
    letterSpacing: 0.48,
    textAlign: 'center',
    color: legacyColors.color.darkText,
  },
  notRecognized: { alignSelf: 'stretch', gap: 16 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: primitiveColors.brand[100],
  },
  tipBadge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: legacyColors.gray,
  },
  tipText: { flexShrink: 1, fontSize: 14, color: legacyColors.black },
});

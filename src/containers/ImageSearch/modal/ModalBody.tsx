/*
 * Chooses what the dialog shows between its title and its buttons, from the modal state alone. A
 * chosen photo is previewed, a running or matched search shows the loading view, a finished one
 * mounts the redirect, and the two kinds of failure share one error layout with different texts.
 * The photo's address comes from the shared search state, and the completion callback is passed
 * down to the loading view, which calls it when its success animation ends.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { legacyColors, primitiveColors } from '@/theme';

import type { ImageRecognitionState } from '../ImageRecognitionProvider';
import { PROCESSING_FAILED } from '../useImageRecognition';
import { ModalBodyLoading } from './ModalBodyLoading';
import { ModalBodyRedirect } from './ModalBodyRedirect';
import { ModalState } from './useModalState';

/** The chosen photo, fitted into a portrait frame that is cropped to a landscape box. */
const ImagePreview = ({ uri }: { uri?: string }) => (
  <View style={styles.box}>
    <Image
      testID="image-to-be-submitted"
      accessibilityLabel="Your photo"
      source={uri}
      contentFit="contain"
      style={styles.frame}
    />
  </View>
);

/**
 * The line break is part of the text: it puts the advice on a line of its own below the apology.
 */
const NOT_RECOGNIZED =
  'Sorry, we couldn’t recognize this boat. \nTry uploading a clearer side view.';
const TIP = 'Tip: Good lighting and a plain background help us find the best match.';

/**
 * The polite live region lets Android's screen reader announce the message when it appears,
 * without cutting off what is being spoken.
 */
const ModalError = ({ message }: { message: string }) => (
  <View testID="image-recognition-modal-error" style={styles.error}>
    <View style={styles.errorBadge}>
      <icons.ErrorIcon size={32} />
    </View>
    <Text accessibilityLiveRegion="polite" style={styles.message}>
      {message}
    </Text>
  </View>
);

/**
 * Stands for every error other than NOT_RECOGNIZED, so the text names no cause.
 */
const ModalBodyErrorSomethingWentWrong = () => <ModalError message={PROCESSING_FAILED} />;

const ModalBodyErrorNotRecognized = () => (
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
 * The dialog spreads more props than these into the body; only the ones listed here are used.
 */
interface Props {
  state: ImageRecognitionState;
  currentState: ModalState;
  completeImageRecognition: () => void;
}

/**
 * The switch names each member of ModalState and has no default, so a new member needs its own
 * case here to draw anything.
 */
const Content = ({ state, currentState, completeImageRecognition }: Props) => {
  switch (currentState) {
    case ModalState.INITIAL:
      // There is no photo yet in this state, so there is nothing to preview.
      return null;
    case ModalState.ASSET_LOADED:
      return <ImagePreview uri={state.asset?.uri} />;
    // Both states share one component, which stays mounted to play its success animation.
    case ModalState.LOADING:
    case ModalState.SUCCESS:
      return (
        <ModalBodyLoading
          isMatched={currentState === ModalState.SUCCESS}
          onAnimationComplete={completeImageRecognition}
        />
      );
    // Mounting this component is what opens the results, so it must be drawn in this state and no
    // other.
    case ModalState.REDIRECT:
      return <ModalBodyRedirect />;
    case ModalState.NOT_RECOGNIZED:
      return <ModalBodyErrorNotRecognized />;
    case ModalState.ERROR:
      return <ModalBodyErrorSomethingWentWrong />;
  }
};

export const ModalBody = (props: Props) => (
  <View style={styles.body}>
    <Content {...props} />
  </View>
);

/**
 * On a card 355 wide the side padding leaves 323, so the box is 323 / 1.615 = 200 high. The frame
 * is 101% of that, about 326 wide and 435 high, and the box shows its middle 200 and hides the
 * rest. The extra 1% lets the frame reach just past both side edges.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', maxHeight: 618, paddingHorizontal: 16 },
  box: {
    width: '100%',
    aspectRatio: 1.615,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  frame: { width: '101%', aspectRatio: 326 / 435 },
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

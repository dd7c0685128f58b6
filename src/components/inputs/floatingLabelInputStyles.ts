/*
 * Styles a bordered text field whose label is laid over it. The entries are meant to be layered:
 * `focusedBox`, `errorBox` and `disabledBox` replace only colours of `box`, while `plainField` and
 * `multiLineField` replace sizes and insets of `field`. In a style array the later entry wins, so
 * the variants have to follow their base.
 */
import { StyleSheet } from 'react-native';

import { colors, dimensions, fonts, legacyColors } from '@/theme';

const { fontSize, fontWeight, padding, spacing } = dimensions;
const { input, floatingInput } = dimensions.sizes;

/**
 * The label's text starts `floatingInput.left + input.padding` from its parent's edge, and
 * `plainField` indents its text by the same sum, so a change to one belongs in the other.
 * `errorMessage` is out of the flow, so showing it does not change the height of its parent.
 */
export const styles = StyleSheet.create({
  wrapper: { paddingBottom: padding.lgPlus },
  box: {
    justifyContent: 'center',
    paddingTop: spacing.xs,
    paddingHorizontal: input.padding,
    borderWidth: input.border,
    borderRadius: 10,
    borderColor: colors.grayLight,
    backgroundColor: colors.absolute_white,
  },
  focusedBox: { borderColor: legacyColors.textInput.focusedBorderColor },
  errorBox: { borderColor: colors.red },
  disabledBox: { borderColor: colors.grayLight, backgroundColor: colors.white },
  label: {
    pointerEvents: 'none',
    position: 'absolute',
    bottom: 0,
    left: floatingInput.left,
    paddingHorizontal: input.padding,
    paddingBottom: padding.xxs,
    color: colors.grayDarker,
    fontFamily: fonts.primary,
    // As high as the asterisk, so that labels with and without one line up.
    lineHeight: fontSize.sm * 1.25,
  },
  uppercase: { textTransform: 'uppercase' },
  field: {
    height: input.height,
    paddingTop: spacing.sm,
    paddingBottom: 0,
    // The typed text stands right below the label.
    paddingHorizontal: floatingInput.left,
    color: colors.blackDark,
    fontFamily: fonts.primary,
    fontSize: fontSize.sm,
    fontWeight: fontWeight.normal,
    textAlignVertical: 'top',
  },
  plainField: {
    paddingTop: 0,
    paddingHorizontal: input.padding + floatingInput.left,
    textAlignVertical: 'center',
  },
  multiLineField: { height: input.multiLine.height },
  errorText: { color: colors.red },
  errorMessage: { position: 'absolute', left: 0, bottom: spacing.xxs },
});

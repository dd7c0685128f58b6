/*
 * Draws a rounded row with a text input between two optional accessories. It works as a real input
 * or, with `editable` false, as the face of a surrounding button. The constants that shape it are
 * exported, so other views can be drawn to match.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps, type ViewProps } from 'react-native';

import { fonts, legacyColors } from '@/theme';

export const SEARCH_FIELD_HEIGHT = 50;
/**
 * Less than half the height of 50, so a straight stretch of 50 - 2 * 22 = 6 remains at each end.
 */
export const SEARCH_FIELD_RADIUS = 22;
export const SEARCH_FIELD_FONT_SIZE = 14;
export const SEARCH_FIELD_BORDER_COLOR = legacyColors.color.gray1;
export const SEARCH_FIELD_BACKGROUND = legacyColors.color.white;
export const SEARCH_FIELD_TEXT_COLOR = legacyColors.color.text;
export const SEARCH_FIELD_PLACEHOLDER_COLOR = legacyColors.font.placeHolder;

/**
 * The input's own `style` is left out because that name styles the box here; the text colour has
 * its own prop, `textColor`.
 */
interface Props extends Omit<TextInputProps, 'style'> {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  textColor?: string;
  leftAccessory?: ReactNode;
  rightAccessory?: ReactNode;
  /** Style of the box around the text. */
  style?: ViewProps['style'];
}

/** The rounded search input. When not editable, it lets touches through to a parent button. */
export const SearchField = ({
  ref,
  textColor = SEARCH_FIELD_TEXT_COLOR,
  editable = true,
  leftAccessory,
  rightAccessory,
  style,
  ...input
}: Props) => {
  // For a field that is not editable, `none` makes the text and the left accessory ignore touches.
  // The box gets `box-none`, which ignores touches itself but lets its children take them, so the
  // right accessory can still be pressed.
  const touches = editable ? 'auto' : 'none';
  // The caller's props sit in the middle of the input's list: they can replace the placeholder and
  // underline colours, but not `editable` or `aria-hidden`. Hiding an input that cannot be edited
  // leaves the parent button as the one thing a screen reader meets.
  return (
    <View style={[styles.box, !editable && styles.face, style]}>
      {leftAccessory && <View style={{ pointerEvents: touches }}>{leftAccessory}</View>}
      <TextInput
        ref={ref}
        placeholderTextColor={SEARCH_FIELD_PLACEHOLDER_COLOR}
        underlineColorAndroid="transparent"
        {...input}
        editable={editable}
        aria-hidden={!editable}
        style={[styles.input, { color: textColor, pointerEvents: touches }]}
      />
      {rightAccessory}
    </View>
  );
};

/**
 * `minWidth: 0` lets the input shrink in a narrow row, so the accessories keep their room.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: SEARCH_FIELD_HEIGHT,
    paddingLeft: 12,
    paddingRight: 8,
    borderWidth: 1,
    borderColor: SEARCH_FIELD_BORDER_COLOR,
    borderRadius: SEARCH_FIELD_RADIUS,
    backgroundColor: SEARCH_FIELD_BACKGROUND,
  },
  face: { pointerEvents: 'box-none' },
  input: {
    flex: 1,
    minWidth: 0,
    marginHorizontal: 8,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontFamily: fonts.primary,
    fontSize: SEARCH_FIELD_FONT_SIZE,
  },
});

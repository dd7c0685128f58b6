/*
 * A formatted text editor that takes its content once, at the start, and from then on only reports
 * changes. Each report is cleaned and measured as plain text; it becomes the new accepted text, or
 * the editor is set back to the previous one. Either way the caller receives the accepted HTML.
 * The outer box shows the state, while the inner `BaseInput` passes presses on to the editor.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  EnrichedTextInput as Editor,
  type EnrichedTextInputInstance,
  type OnChangeStateEvent,
} from 'react-native-enriched-html';

import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { primaryTheme } from '../theme';
import { BaseInput, frames, type InputState } from './BaseInput';
import { cleanReportedHtml, getPlainTextLength, normalizeHtmlForEnriched } from './editorHtml';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

const MIN_HEIGHT = 76;
/**
 * Multiplied by `numberOfLines` for the minimum height, so 4 lines give 88; without a number it is
 * `MIN_HEIGHT`.
 */
const LINE_HEIGHT = 22;

/**
 * `style` selects the entry in the editor's reported state and `toggle` the instance method a
 * press calls, so both must match the names the editor library uses.
 */
const TOOLS = [
  { style: 'bold', label: 'Bold', icon: icons.Bold, toggle: 'toggleBold' },
  { style: 'italic', label: 'Italic', icon: icons.Italic, toggle: 'toggleItalic' },
  { style: 'underline', label: 'Underline', icon: icons.Underline, toggle: 'toggleUnderline' },
] as const;

interface Props {
  state?: InputState;
  /** The HTML to start with. */
  defaultValue?: string;
  /** Counted on the plain text. */
  maxLength?: number;
  numberOfLines?: number;
  placeholder?: string;
  accessibilityLabel?: string;
  onChangeHtml: (html: string) => void;
  onBlur?: () => void;
}

/** Several lines of text with bold, italic and underlined words. */
export const RichTextInput = ({
  state = 'empty',
  defaultValue,
  maxLength = Infinity,
  numberOfLines,
  placeholder,
  accessibilityLabel,
  onChangeHtml,
  onBlur,
}: Props) => {
  const editor = useRef<EnrichedTextInputInstance>(null);
  // Normalized once, on the first render. A later `defaultValue` is ignored, so showing another
  // text takes a new mount, for instance through a different `key`.
  const [initialHtml] = useState(() => normalizeHtmlForEnriched(defaultValue));
  // The last text that passed the limit check, starting with the initial one even if that is too
  // long. It is a ref because a change to it needs no render.
  const accepted = useRef(initialHtml);
  const [format, setFormat] = useState<OnChangeStateEvent>();
  const [isFocused, setIsFocused] = useState(false);
  const isDisabled = state === 'disabled';
  // Only "empty" gives way to the focus look; an error or success border remains during typing.
  const shown = state === 'empty' && isFocused ? 'active' : state;

  // With a limit of 100 and an initial text of 120 characters, deleting one gives 119 and is
  // accepted, though still over. Typing one more gives 120, which is neither within the limit nor
  // shorter than 119, so the editor returns to the 119.
  const handleHtml = (reported: string) => {
    // Cleaned before measuring, so the length checked belongs to the same HTML that is stored and
    // reported.
    const html = cleanReportedHtml(reported);
    const length = getPlainTextLength(html);
    // A text that came too long can still be made shorter.
    if (length <= maxLength || length < getPlainTextLength(accepted.current)) {
      accepted.current = html;
      onChangeHtml(html);
      return;
    }
    // Nothing too long reaches the form: the editor goes back to what was there, and so does the form.
    editor.current?.setValue(accepted.current);
    onChangeHtml(accepted.current);
  };

  return (
    <View style={[styles.box, frames[shown]]}>
      <View style={styles.toolbar}>
        {TOOLS.map(({ style, label, icon, toggle }) => {
          // False until the editor has reported its state for the first time.
          const isActive = format?.[style].isActive ?? false;
          return (
            <Pressable
              key={style}
              role="button"
              accessibilityLabel={label}
              aria-pressed={isActive}
              disabled={isDisabled}
              hitSlop={8}
              onPress={() => editor.current?.[toggle]()}
              style={[styles.tool, isActive && styles.activeTool, isDisabled && styles.paleTool]}
            >
              <Icon icon={icon} size={20} colorVariant={isActive ? 'default' : 'secondary'} />
            </Pressable>
          );
        })}
      </View>
      <BaseInput
        multiline
        state={isDisabled ? 'disabled' : 'empty'}
        containerStyle={styles.area}
        onFocus={() => editor.current?.focus()}
      >
        <Editor
          ref={editor}
          defaultValue={initialHtml}
          editable={!isDisabled}
          placeholder={placeholder}
          placeholderTextColor={colors.text.tertiary}
          accessibilityLabel={accessibilityLabel}
          style={{
            ...styles.text,
            minHeight: numberOfLines ? numberOfLines * LINE_HEIGHT : MIN_HEIGHT,
          }}
          onFocus={() => setIsFocused(true)}
          onBlur={() => {
            // The local flag removes the active border; the caller's `onBlur` is what can mark a
            // form field as visited.
            setIsFocused(false);
            onBlur?.();
          }}
          onChangeState={({ nativeEvent }) => setFormat(nativeEvent)}
          onChangeHtml={({ nativeEvent }) => handleHtml(nativeEvent.value)}
        />
      </BaseInput>
    </View>
  );
};

/**
 * `area` drops the border of `BaseInput`, since `box` already draws one around toolbar and text
 * together. `box` also clips its content to the rounded corners.
 */
const styles = StyleSheet.create({
  box: { minHeight: MIN_HEIGHT, overflow: 'hidden', borderRadius: border.radius.s4 },
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: spacing.ms4,
    paddingVertical: spacing.mvs4,
    borderBottomWidth: 1,
    borderBottomColor: colors.input.field.border.default,
    backgroundColor: colors.input.field.surface.default,
  },
  tool: { padding: spacing.mvs8, borderRadius: border.radius.s4 },
  activeTool: { backgroundColor: colors.status.info.surface },
  paleTool: { opacity: 0.45 },
  area: { minHeight: MIN_HEIGHT, maxHeight: 400, borderWidth: 0 },
  text: {
    flex: 1,
    fontFamily: 'Roboto',
    fontSize: 16,
    fontWeight: '400',
    color: colors.input.field.text.input,
  },
});

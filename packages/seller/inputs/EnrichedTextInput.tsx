/*
 * A formatted text editor that keeps its content within a length limit and can be driven from
 * outside through `value`. Each edit is turned from the editor's HTML into the caller's form,
 * measured as plain text, and then either accepted or undone. The ref `accepted` links both
 * directions: it holds the last HTML that was agreed on, so edits are measured against it and an
 * incoming `value` equal to it is not written again. Changes count only after the first focus.
 */
import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentProps,
  type Ref,
} from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import {
  EnrichedTextInput as Editor,
  type EnrichedTextInputInstance,
  type OnChangeStateEvent,
} from 'react-native-enriched-html';

import {
  fromEditorHtml,
  getDescriptionPlainTextLength,
  toEditorHtml,
} from '@packages/description-html';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { primaryTheme } from '../theme';
import { frames, type InputState } from './BaseInput';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

const MIN_HEIGHT = 76;
/**
 * Turns `numberOfLines` into a minimum height: 5 lines give 110, and without a number `MIN_HEIGHT`
 * applies.
 */
const LINE_HEIGHT = 22;

/**
 * `style` is the key looked up in the editor's reported state, `toggle` the name of the method
 * called on its instance. `as const` keeps both as literal types, so they can index those objects.
 */
const TOOLS = [
  { style: 'bold', label: 'Bold', icon: icons.Bold, toggle: 'toggleBold' },
  { style: 'italic', label: 'Italic', icon: icons.Italic, toggle: 'toggleItalic' },
  { style: 'underline', label: 'Underline', icon: icons.Underline, toggle: 'toggleUnderline' },
] as const;

type EditorProps = ComponentProps<typeof Editor>;
type ChangeEvent = { nativeEvent: { value: string } };

interface Props extends Omit<EditorProps, 'ref' | 'style' | 'onChangeHtml' | 'onFocus' | 'onBlur'> {
  ref?: Ref<EnrichedTextInputInstance>;
  state?: InputState;
  containerStyle?: ViewProps['style'];
  inputStyle?: EditorProps['style'];
  /** HTML that replaces what is in the editor whenever it changes; `defaultValue` only starts it. */
  value?: string;
  /** Counted on the plain text. */
  maxLength?: number;
  numberOfLines?: number;
  onChangeHtml?: (event: ChangeEvent) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}

/** Several lines of text with bold, italic and underlined words. */
export const EnrichedTextInput = ({
  ref,
  state = 'empty',
  containerStyle,
  inputStyle,
  defaultValue,
  value,
  editable = true,
  maxLength = Infinity,
  numberOfLines,
  onChangeHtml,
  onChangeState,
  onFocus,
  onBlur,
  ...props
}: Props) => {
  const editor = useRef<EnrichedTextInputInstance>(null);
  // The editor is mounted by the time the handle is attached, so the ref is filled. With no
  // dependency list the handle is set again after each render.
  useImperativeHandle(ref, () => editor.current!);
  // Kept in state so that later renders hand the editor the same starting content. `value` wins
  // over `defaultValue`.
  const [initialHtml] = useState(value ?? defaultValue ?? '');
  const [initialContent] = useState(() => toEditorHtml(initialHtml));
  // Holds the caller's HTML, not the editor's; it passes through `toEditorHtml` on its way into
  // the editor.
  const accepted = useRef(initialHtml);
  // The editor also fires changes while it loads its initial text; those are ignored.
  const isEdited = useRef(false);
  const [format, setFormat] = useState<OnChangeStateEvent>();
  const [isFocused, setIsFocused] = useState(false);
  const isDisabled = state === 'disabled' || !editable;
  // Focus shows only on an "empty" input, so an error or success border stays visible while
  // typing.
  const enabledState = state === 'empty' && isFocused ? 'active' : state;
  const shown = isDisabled ? 'disabled' : enabledState;

  // An edit usually comes back as the new `value`. It then equals `accepted`, and skipping it
  // keeps the editor from being rewritten during typing. An undefined `value` leaves the text
  // alone, while an empty string clears it.
  useEffect(() => {
    if (value === undefined || value === accepted.current) return;
    // Set before the editor is written, so that a change reported in response is measured against
    // the new text.
    accepted.current = value;
    editor.current?.setValue(toEditorHtml(value));
  }, [value]);

  // With a limit of 10 and an accepted text of 14 characters, an edit to 13 passes because it is
  // shorter, but another text of 14 is refused and the old one put back.
  const handleHtml = (reported: string) => {
    if (!isEdited.current) return;
    const html = fromEditorHtml(reported, accepted.current);
    const length = getDescriptionPlainTextLength(html);
    // A text that was already over the limit can still be shortened.
    if (length <= maxLength || length < getDescriptionPlainTextLength(accepted.current)) {
      accepted.current = html;
    } else {
      // Nothing too long is reported: the editor goes back to what was there.
      editor.current?.setValue(toEditorHtml(accepted.current));
    }
    // Runs after a refusal too, and then repeats the accepted HTML, so the caller ends up with
    // what the editor shows.
    onChangeHtml?.({ nativeEvent: { value: accepted.current } });
  };

  return (
    <View style={[styles.box, frames[shown], containerStyle]}>
      <View style={styles.toolbar}>
        {TOOLS.map(({ style, label, icon, toggle }) => {
          // Until the editor first reports its state there is no `format`, and the buttons show as
          // inactive.
          const isActive = format?.[style].isActive ?? false;
          return (
            <Pressable
              key={style}
              role="button"
              accessibilityLabel={label}
              aria-selected={isActive}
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
      <Editor
        ref={editor}
        defaultValue={initialContent}
        editable={!isDisabled}
        // The editor grows with its text, so dragging on it scrolls the page instead.
        scrollEnabled={false}
        placeholderTextColor={colors.text.tertiary}
        // No automatic links: the toolbar has no way to remove one.
        linkRegex={null}
        {...props}
        style={{
          ...styles.text,
          minHeight: numberOfLines ? numberOfLines * LINE_HEIGHT : MIN_HEIGHT,
          ...(isDisabled && styles.disabled),
          ...inputStyle,
        }}
        onFocus={() => {
          // Stays true after blur, so later changes count even without focus.
          isEdited.current = true;
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
        onChangeState={(event) => {
          setFormat(event.nativeEvent);
          onChangeState?.(event);
        }}
        onChangeHtml={({ nativeEvent }) => handleHtml(nativeEvent.value)}
      />
    </View>
  );
};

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
  text: {
    // Padding on the editor itself: a press on a padded wrapper would clear the selection.
    paddingHorizontal: spacing.ms8,
    paddingVertical: spacing.mvs8,
    backgroundColor: colors.input.field.surface.default,
    fontFamily: 'Roboto',
    fontSize: 16,
    fontWeight: '400',
    color: colors.input.field.text.input,
  },
  disabled: {
    color: colors.text.tertiary,
    backgroundColor: colors.input.field.surface.locked,
  },
});

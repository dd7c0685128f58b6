/*
 * Shows a scrolling list of sections that fold and unfold, several of which can be open at once. A
 * press on a title, the `show` handle and the button at a section's end all change `open` and then
 * set `shown`, whose effect scrolls once the new layout has rendered. Content inside a section
 * reaches the same scroll view through `ScrollArea`. Positions are measured in the window and
 * turned into scroll offsets with the list's own top.
 */
import {
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type HostInstance,
  type ScrollView,
  type ViewProps,
} from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';

import { primaryTheme } from '../theme';
import { Badge } from './Badge';
import { Button } from './Button';
import { Icon } from './Icon';
import { icons } from './icons';
import { ScrollArea } from './ScrollArea';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

/**
 * The gap left above a view that is scrolled to the top.
 */
const MARGIN = spacing.s8;

export interface Section {
  /**
   * Also the React key, so titles must differ within a list.
   */
  title: string;
  /**
   * Called only while the section is open. Folding unmounts the content, so state kept inside it
   * is lost.
   */
  render: () => ReactNode;
  errorsValue?: number;
  /** Cannot be edited. */
  locked?: boolean;
  /** Ends the section with a button that leads on to the next. */
  submitButtonTitle?: string;
}

export interface SectionListHandle {
  /** Unfolds a section and brings it into view, or lets `reveal` do that with a part of it. */
  show: (index: number, reveal?: () => void) => void;
}

interface Props {
  sections: readonly Section[];
  ref?: Ref<SectionListHandle>;
  /**
   * An index, read on the first render only; later changes have no effect.
   */
  initiallyOpen?: number;
  header?: ReactNode;
  contentContainerStyle?: ViewProps['style'];
  dismissKeyboard?: () => void;
}

/** Sections under their titles; a press on a title unfolds one. */
export const SectionList = ({
  sections,
  ref,
  initiallyOpen,
  header,
  contentContainerStyle,
  dismissKeyboard,
}: Props) => {
  // Indexes of the open sections. They refer to positions, so reordering `sections` would open
  // others.
  const [open, setOpen] = useState<readonly number[]>(
    initiallyOpen === undefined ? [] : [initiallyOpen],
  );
  const list = useAnimatedRef<ScrollView>();
  const offset = useScrollOffset(list);
  // Memoised so that the context value stays the same object and its readers do not render again
  // each time a section is toggled.
  const area = useMemo(
    () => ({
      ref: list,
      offset,
      // With the list scrolled by 300, its top at 100 and the view's top at 500, the target is 300
      // + 500 - 100 = 700, less the margin.
      reveal: (view: HostInstance | null) =>
        view?.measureInWindow((_x, top) =>
          list.current?.measureInWindow((_left, listTop) =>
            list.current?.scrollTo({ y: offset.get() + top - listTop - MARGIN }),
          ),
        ),
    }),
    [list, offset],
  );
  // The outer view of each section by index, filled by the refs below; the entry is null after
  // unmounting.
  const views = useRef<(HostInstance | null)[]>([]);
  // Scrolls in an effect, because an opened section can be measured only after it has rendered.
  const [shown, setShown] = useState<{ reveal: () => void }>();
  useEffect(() => shown?.reveal(), [shown]);

  /** Scrolls as much of a section into sight as fits below its title. */
  const follow = (index: number) =>
    views.current[index]?.measureInWindow((_x, top, _width, height) =>
      list.current?.measureInWindow((_left, listTop, _listWidth, listHeight) => {
        // How far the section's end lies below the visible part; 0 or less means that it is in
        // sight already.
        const hidden = top + height - (listTop + listHeight);
        // The second value stops the title from leaving at the top. With the list from 100 to 700
        // and a section from 500 to 800, 100 is hidden and the list moves by 100. A section
        // reaching to 1400 hides 700, but the list moves only by 400 less the margin.
        const distance = Math.min(hidden, top - listTop - MARGIN);
        if (distance > 0) list.current?.scrollTo({ y: offset.get() + distance });
      }),
    );

  // Folding leaves the scroll position to the list; only unfolding scrolls.
  const toggle = (index: number) => {
    dismissKeyboard?.();
    if (open.includes(index)) return setOpen(open.filter((one) => one !== index));
    setOpen([...open, index]);
    // A new object each time, so the effect runs again even for the section that was shown last.
    setShown({ reveal: () => follow(index) });
  };
  // Unlike `toggle`, it never folds: a section that is already open stays so and is scrolled to
  // the top. A given `reveal` replaces that scrolling and runs after the render.
  const show = (index: number, reveal = () => area.reveal(views.current[index] ?? null)) => {
    dismissKeyboard?.();
    // Taking the index out first keeps it from being listed twice.
    setOpen((before) => [...before.filter((one) => one !== index), index]);
    setShown({ reveal });
  };
  const leadOn = (from: number) => {
    // The updater form matters here: `show` changes `open` again in the same press and has to
    // build on this result. Both changes are rendered before the scroll, so the next section is
    // measured with this one folded.
    setOpen((before) => before.filter((one) => one !== from));
    show(from + 1);
  };
  useImperativeHandle(ref, () => ({ show }));

  return (
    <Animated.ScrollView
      ref={list}
      // Not `keyboardDismissMode`: it misses the rich text editor, and in a browser it takes any
      // scroll for a drag, so typing while a section scrolls into view would lose a letter.
      onScrollBeginDrag={dismissKeyboard}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
    >
      {header}
      {sections.map(({ title, render, errorsValue = 0, locked, submitButtonTitle }, index) => {
        const isOpen = open.includes(index);
        return (
          <View
            key={title}
            ref={(view) => {
              views.current[index] = view;
            }}
            style={styles.section}
          >
            <Pressable
              role="button"
              aria-expanded={isOpen}
              onPress={() => toggle(index)}
              style={styles.title}
            >
              <Text.Body variant="medium" style={styles.text}>
                {title}
              </Text.Body>
              {errorsValue > 0 && (
                <Badge
                  type="error"
                  text={errorsValue === 1 ? '1 error' : `${errorsValue} errors`}
                />
              )}
              {locked && <Icon icon={icons.LockKeyhole} colorVariant="secondary" />}
              <View style={isOpen && styles.turned}>
                <Icon icon={icons.ChevronDown} colorVariant="secondary" />
              </View>
            </Pressable>
            {isOpen && (
              <View style={styles.content}>
                <ScrollArea value={area}>{render()}</ScrollArea>
                {submitButtonTitle && (
                  <Button
                    variant="secondary"
                    text={submitButtonTitle}
                    onPress={() => leadOn(index)}
                  />
                )}
              </View>
            )}
          </View>
        );
      })}
    </Animated.ScrollView>
  );
};

/**
 * `text` takes the free width of the title row, which pushes the badge, the lock and the arrow to
 * the end.
 */
const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: colors.border.secondary },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.ms12,
    minHeight: 48,
    paddingVertical: spacing.mvs12,
  },
  text: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { gap: spacing.mvs16, paddingBottom: spacing.mvs16 },
});

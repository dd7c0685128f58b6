import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/components/buttons/BackButton';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { AboveKeyboard, dismissKeyboard } from '@/platform/keyboard';
import { useSavedSearches } from '@/queries/savedSearches';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { beginSearch } from '@/store/slices/search';
import { legacyColors, useTheme } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { ModalSearchInput } from './ModalSearchInput';
import { OptionList } from './OptionList';
import { RecentSavedSearches } from './RecentSavedSearches';
import type { HomeSearchOption } from './searchOptions';
import { useSearchOptions } from './useSearchOptions';

/** Shorter input is not sent as a natural-language search. */
const MIN_NLP_INPUT_LENGTH = 3;

/** Width of the back button's slot, and how long it takes to change. */
const START_WIDTH = 10;
const END_WIDTH = 40;
const DURATION = 300;

/** The back button's slot opens with the modal and closes before it leaves. */
const useCollapse = () => {
  const width = useSharedValue(START_WIDTH);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    width.set(withTiming(END_WIDTH, { duration: DURATION }));
    return () => clearTimeout(leaving.current);
  }, [width]);

  /** The first call counts: the modal can still be pressed while it leaves. */
  const collapse = (then: () => void) => {
    if (leaving.current !== undefined) return;
    dismissKeyboard();
    width.set(withTiming(START_WIDTH, { duration: DURATION }));
    leaving.current = setTimeout(then, DURATION);
  };
  return { collapse, slotStyle: useAnimatedStyle(() => ({ width: width.get() })) };
};

interface SearchPanelProps {
  /** A prompt that did not result in a search; prefills the input so that it can be resent. */
  unansweredPrompt?: string;
  /** The modal has done its work. */
  handleCancel: () => void;
  onPress: (option: HomeSearchOption) => void;
  /** Called after the clear button has reset the search. */
  onPressResetFilter?: () => void;
  /** Called with a natural-language prompt that matches no make and no type. */
  onNLPSubmitPrompt: (prompt: string) => void;
}

/** The opened search modal: it starts with the words of the current search. */
const SearchPanel = ({
  unansweredPrompt,
  handleCancel,
  onPress,
  onPressResetFilter,
  onNLPSubmitPrompt,
}: SearchPanelProps) => {
  const dispatch = useAppDispatch();
  const searchTerm = useAppSelector(({ search }) => search.searchTerm);
  const [input, setInput] = useState(unansweredPrompt ?? searchTerm);
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const { collapse, slotStyle } = useCollapse();
  const { top, bottom } = useSafeAreaInsets();
  const iconColor = useTheme().colors.basic.icon.default;

  const { data: savedSearches = [] } = useSavedSearches();
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const prompt = input.trim();
  const { found, suggestions, isLoaded } = useSearchOptions(prompt);
  const isPrompt =
    isNLPSearchEnabled && prompt.length >= MIN_NLP_INPUT_LENGTH && found.length === 0;

  const clear = () => {
    setInput('');
    dispatch(beginSearch({}));
    onPressResetFilter?.();
    field.current?.focus();
  };
  const goBack = () => collapse(handleCancel);
  const pick = (option: HomeSearchOption) =>
    collapse(() => {
      handleCancel();
      onPress(option);
    });

  return (
    <OptimisedModal
      testID="home_search_modal"
      visible
      transparent
      animationType="none"
      onShow={() => field.current?.focus()}
      onRequestClose={goBack}
    >
      <Animated.View style={[styles.panel, FADE_IN, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.bar}>
          <Animated.View style={[styles.slot, slotStyle]}>
            <BackButton testID="home_search_back_button" buttonColor={iconColor} onPress={goBack} />
          </Animated.View>
          <ModalSearchInput
            ref={field}
            testID="search_boats"
            accessibilityLabel="Search"
            value={input}
            onChangeText={setInput}
            onClear={clear}
            onSubmitEditing={() => isPrompt && onNLPSubmitPrompt(prompt)}
            submitBehavior={isPrompt ? 'blurAndSubmit' : 'submit'}
            style={styles.input}
          />
        </View>
        <AboveKeyboard style={styles.options}>
          {prompt === '' && savedSearches.length > 0 ? (
            <RecentSavedSearches savedSearches={savedSearches} onClose={handleCancel} />
          ) : (
            <OptionList
              found={found}
              // Keep the suggestions until the makes have loaded: the text may still match one.
              suggestions={isPrompt && isLoaded ? [] : suggestions}
              input={prompt}
              onPress={pick}
            />
          )}
        </AboveKeyboard>
      </Animated.View>
    </OptimisedModal>
  );
};

/** A CSS animation: during an `entering` animation the input could not take the focus. */
const FADE_IN = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 50,
  animationDuration: 150,
  animationFillMode: 'backwards',
} as const;

/** Where a search begins: by a make, a type, a saved search or a sentence. */
export const HomeSearchModal = ({ visible, ...panel }: SearchPanelProps & { visible: boolean }) =>
  visible ? <SearchPanel {...panel} /> : null;

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: legacyColors.main },
  bar: { flexDirection: 'row', alignItems: 'center', height: 70, paddingHorizontal: 12 },
  slot: { overflow: 'hidden', alignItems: 'flex-start' },
  input: { flex: 1 },
  options: { flex: 1 },
});

import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { List } from '@/shared/components/layout/List';

import { OPTION_TYPE } from './constants';
import { HomeListOption } from './HomeListOption';
import type { HomeSearchOption } from './searchOptions';

interface Props {
  found: readonly HomeSearchOption[];
  /** Shown while nothing is found. */
  suggestions: readonly HomeSearchOption[];
  input: string;
  onPress: (option: HomeSearchOption) => void;
}

export const OptionList = ({ found, suggestions, input, onPress }: Props) => {
  const hasFound = found.length > 0;
  const list = useRef<FlashListRef<HomeSearchOption>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [input]);

  return (
    <List
      ref={list}
      data={hasFound ? found : suggestions}
      extraData={input}
      keyExtractor={({ title, type, value }) => `${type}_${title}_${value}`}
      getItemType={({ header }) => (header ? 'heading' : 'option')}
      maintainVisibleContentPosition={FROM_THE_TOP}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <HomeListOption
          item={item}
          onPress={onPress}
          optionType={hasFound ? OPTION_TYPE.TYPE_AHEAD_OPTION : OPTION_TYPE.SUGGESTION_OPTION}
          currentInput={input}
        />
      )}
    />
  );
};

const FROM_THE_TOP = { disabled: true };

const styles = StyleSheet.create({ content: { paddingBottom: 200 } });

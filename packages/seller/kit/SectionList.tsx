import { useState, type ReactNode } from 'react';
import { FlatList, Pressable, StyleSheet, View, type FlatListProps } from 'react-native';

import { primaryTheme } from '../theme';
import { Icon } from './Icon';
import { icons } from './icons';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

export interface Section {
  title: string;
  render: () => ReactNode;
}

interface Props {
  sections: readonly Section[];
  flatListProps?: Partial<FlatListProps<Section>>;
}

const FoldedSection = ({ title, render }: Section) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.section}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        accessibilityLabel={title}
        onPress={() => setIsOpen((open) => !open)}
        style={styles.title}
      >
        <Text.Body variant="medium" style={styles.text}>
          {title}
        </Text.Body>
        <View style={isOpen && styles.turned}>
          <Icon icon={icons.ChevronDown} colorVariant="secondary" />
        </View>
      </Pressable>
      {isOpen && <View style={styles.content}>{render()}</View>}
    </View>
  );
};

/** Sections under their titles; a press on a title unfolds one. */
export const SectionList = ({ sections, flatListProps }: Props) => (
  <FlatList
    data={sections}
    keyExtractor={({ title }) => title}
    renderItem={({ item }) => <FoldedSection {...item} />}
    {...flatListProps}
  />
);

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
  content: { paddingBottom: spacing.mvs16 },
});

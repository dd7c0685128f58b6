import { useCallback, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { icons } from '@/components/icons';
import { Title } from '@/components/texts/Title';
import { legacyColors, spacing } from '@/theme';
import type { FilterAnchorId, FilterName } from '@/utils/search/searchFields';

import { useFilterContext } from '../state/FilterContext';

interface AnchorProps {
  /** The screen can scroll to the section; it stands directly in the scrolled content. */
  anchor?: FilterAnchorId;
}

const Anchored = ({ anchor, children }: PropsWithChildren<AnchorProps>) => {
  const { registerAnchorLayout } = useFilterContext();
  return (
    <View
      onLayout={anchor && (({ nativeEvent }) => registerAnchorLayout(anchor, nativeEvent.layout.y))}
    >
      {children}
    </View>
  );
};

/** A section of the filters screen. */
export const FilterSection = ({ anchor, style, ...card }: ViewProps & AnchorProps) => (
  <Anchored anchor={anchor}>
    <View {...card} style={[styles.card, style]} />
  </Anchored>
);

/** The section around a field that opens a picker; the field has its own padding. */
export const PickerSection = (section: PropsWithChildren<AnchorProps>) => (
  <FilterSection {...section} style={styles.picker} />
);

const OpenIcon = () => <icons.UpArrowIcon size={24} style={styles.icon} />;
const ClosedIcon = () => <icons.DownArrowIcon size={24} style={styles.icon} />;

interface ExpandingProps extends PropsWithChildren<AnchorProps> {
  title: string;
  name: FilterName;
  subTitle?: string;
}

/** A section that a press opens and closes; its children know which by `showFilters`. */
export const ExpandingSection = ({ anchor, title, name, subTitle, children }: ExpandingProps) => {
  const { showFilters, setShowFilters } = useFilterContext();
  const toggle = useCallback(
    () => setShowFilters((shown) => ({ ...shown, [name]: !shown[name] })),
    [name, setShowFilters],
  );
  return (
    <Anchored anchor={anchor}>
      {/* The title is the button that a screen reader finds; the card is only easier to hit. */}
      <Pressable accessible={false} focusable={false} onPress={toggle}>
        <View style={[styles.card, styles.expanding]}>
          <Title
            title={title}
            subTitle={subTitle}
            action={`${name}_dropdown`}
            handlePress={toggle}
            wrapTitleWithPress
            CustomIcon={showFilters[name] ? OpenIcon : ClosedIcon}
            isOpen={showFilters[name] ?? false}
            actionContainerStyle={styles.action}
          />
          {children}
        </View>
      </Pressable>
    </Anchored>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 2,
    borderBottomColor: legacyColors.gray,
    backgroundColor: legacyColors.card,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.06)',
  },
  picker: { paddingBottom: 0 },
  expanding: { gap: 0 },
  action: { justifyContent: 'flex-start' },
  icon: { marginRight: spacing.s12, marginTop: spacing.s12 },
});

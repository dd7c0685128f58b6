import { useCallback, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { icons } from '@/shared/components/icons';
import { Title } from '@/shared/components/texts/Title';
import { spacing } from '@/theme';

import { useFilterContext } from '../state/FilterContext';
import type { ShownFilters } from '../state/types';
import { FilterSection } from './FilterSection';

interface Props extends PropsWithChildren {
  title: string;
  name: keyof ShownFilters;
  subTitle?: string;
}

const OpenIcon = () => <icons.UpArrowIcon size={24} style={styles.icon} />;
const ClosedIcon = () => <icons.DownArrowIcon size={24} style={styles.icon} />;

/** A card that a press opens and closes; its children know which by `showFilters`. */
export const ExpandingSection = ({ title, name, subTitle, children }: Props) => {
  const { showFilters, setShowFilters } = useFilterContext();
  const toggle = useCallback(
    () => setShowFilters((shown) => ({ ...shown, [name]: !shown[name] })),
    [name, setShowFilters],
  );
  return (
    // The title is the button that a screen reader finds; the card around it is only easier to hit.
    <Pressable accessible={false} focusable={false} onPress={toggle}>
      <FilterSection style={styles.card}>
        <Title
          title={title}
          subTitle={subTitle}
          action={`${name}_dropdown`}
          handlePress={toggle}
          wrapTitleWithPress
          CustomIcon={showFilters[name] ? OpenIcon : ClosedIcon}
          actionContainerStyle={styles.action}
        />
        {children}
      </FilterSection>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: { gap: 0 },
  action: { justifyContent: 'flex-start' },
  icon: { marginRight: spacing.s12, marginTop: spacing.s12 },
});

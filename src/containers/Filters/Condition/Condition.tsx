import { StyleSheet } from 'react-native';

import { Title } from '@/shared/components/Title';
import { OPTIONS } from '@/shared/slices/search';
import { legacyColors } from '@/theme';

import { AnchorSection, FilterAnchor } from '../anchors';
import { FilterSection } from '../FilterSection';
import { useFilterContext } from '../filterState';
import { Pill, PillBar } from '../PillBar';

const CONDITIONS = [{ label: 'All', value: '' }, ...OPTIONS.condition];

export const Condition = () => {
  const { currentQueryParams, handleChange } = useFilterContext();
  const { condition } = currentQueryParams;
  return (
    <AnchorSection anchor={FilterAnchor.CONDITION}>
      <FilterSection>
        <Title title="Condition" />
        <PillBar
          testID="condition-pill-bar"
          activePillContainerStyle={styles.activePill}
          activePillTextStyle={styles.activeText}
          extraStyles={styles.bar}
        >
          {CONDITIONS.map(({ label, value }) => (
            <Pill
              key={label}
              label={label}
              active={(condition ?? '') === value}
              onPress={() => handleChange('condition', value)}
            />
          ))}
        </PillBar>
      </FilterSection>
    </AnchorSection>
  );
};

const styles = StyleSheet.create({
  bar: { marginHorizontal: 12 },
  activePill: { backgroundColor: legacyColors.color.secondary },
  activeText: { color: legacyColors.color.white, fontWeight: '700' },
});

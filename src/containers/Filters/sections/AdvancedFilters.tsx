import { StyleSheet } from 'react-native';

import { LabeledToggle } from '@/shared/components/inputs/LabeledToggle';
import { useStyles, type Theme } from '@/theme';
import { useNewSearchFilterFlag } from '@/utils/remoteConfig/featureFlags';

import { AnchorSection } from '../AnchorSection';
import { FilterAnchor } from '../filterAnchors';
import { FilterSelectOption } from '../pickers/FilterSelectOption';
import { MultiSelectFilter } from '../pickers/MultiSelectFilter';
import { RangeSection } from '../sliders/RangeSection';
import { useFilterContext } from '../state/FilterContext';
import { DraftSection } from './DraftSection';
import { EngineHours } from './EngineHours';
import { FilterSection } from './FilterSection';
import { PickerSection } from './PickerSection';
import { PillSection } from './PillSection';

/** What fewer people filter by. */
export const AdvancedFilters = () => {
  const styles = useStyles(createStyles);
  const { isNewSearchFiltersEnabled } = useNewSearchFilterFlag();
  const { currentQueryParams, handleChange, facetsLoading, filterOptions } = useFilterContext();
  const { hullShape, hullMaterial, hullWarranty } = currentQueryParams;
  const hasWarranty = hullWarranty === 'true';

  return (
    <>
      <PillSection anchor={FilterAnchor.FUEL_TYPE} filters={['fuelType']} />
      <PillSection anchor={FilterAnchor.ENGINE} filters={['engine', 'numberOfEngines']}>
        <EngineHours />
      </PillSection>
      {isNewSearchFiltersEnabled && (
        <PickerSection anchor={FilterAnchor.HULL_SHAPE}>
          <MultiSelectFilter
            title="Hull Type"
            searchPlaceholder="Search hull types"
            value={hullShape}
            options={filterOptions.hullShapeOptions}
            loading={facetsLoading}
            onSelect={(value) => handleChange('hullShape', value)}
          />
        </PickerSection>
      )}
      <PickerSection anchor={FilterAnchor.HULL_MATERIAL}>
        <FilterSelectOption
          title="Hull Material"
          singleSelect={false}
          value={hullMaterial}
          options={filterOptions.hullOptions}
          loading={facetsLoading}
          onSelect={(value) => handleChange('hullMaterial', value)}
        />
      </PickerSection>
      <DraftSection />
      <RangeSection range="beam" />
      <RangeSection range="passengerCapacity" />
      <PillSection anchor={FilterAnchor.CABINS} filters={['cabins']} />
      <AnchorSection anchor={FilterAnchor.WARRANTY}>
        <FilterSection>
          <LabeledToggle
            label="Includes Warranty"
            enabled={hasWarranty}
            onToggle={() => handleChange('hullWarranty', hasWarranty ? '' : 'true')}
            style={styles.warranty}
            labelStyle={styles.warrantyLabel}
          />
        </FilterSection>
      </AnchorSection>
      <PillSection anchor={FilterAnchor.SELLER_TYPE} filters={['sellerType']} />
    </>
  );
};

const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    warranty: { marginTop: spacing.md, paddingLeft: spacing.s12, paddingRight: spacing.s12 },
    warrantyLabel: {
      ...typography.sectionTitle,
      color: colors.basic.text.primary,
      fontFamily: typography.fontFamilies.display,
      letterSpacing: 0.75,
    },
  });

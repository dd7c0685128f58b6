/*
 * Renders the advanced filters in the order of ADVANCED_FILTER_ANCHORS. Each anchor resolves to a
 * component of its own, else to the slider of a range, else to plain pills. The components defined
 * here read the current search from the filter context and write through its handleChange, so the
 * stored query stays the one source for what they show.
 */
import { useCallback, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { LabeledToggle } from '@/components/inputs/LabeledToggle';
import { useAppSelector } from '@/store/hooks';
import { useStyles, type Theme } from '@/theme';
import { useNewSearchFilterFlag } from '@/utils/remoteConfig/featureFlags';
import { getLoneBound } from '@/utils/search/ranges';
import {
  ADVANCED_FILTER_ANCHORS,
  FILTER_ROWS,
  filterTitle,
  type BareAnchorId,
  type FilterAnchorId,
  type SliderRangeName,
} from '@/utils/search/searchFields';

import { FilterSelectOption } from '../pickers/FilterSelectOption';
import { MultiSelectFilter } from '../pickers/MultiSelectFilter';
import { RangeSection } from '../sliders/RangeSection';
import { SingleValueSlider } from '../sliders/SliderSelector';
import type { SliderRange } from '../sliders/sliderState';
import { useFilterContext } from '../state/FilterContext';
import { EngineHours } from './EngineHours';
import { PillSection } from './FilterPills';
import { ExpandingSection, FilterSection, PickerSection } from './FilterSection';

/**
 * The hours slider is passed as a child of the pill section, so both share the "engine" anchor.
 */
const Engine = () => (
  <PillSection anchor="engine">
    <EngineHours />
  </PillSection>
);

/**
 * With the flag off, the section still appears while the search holds a hull shape; otherwise that
 * filter would be active with no control here to change or remove it.
 */
const HullShape = () => {
  const { isNewSearchFiltersEnabled } = useNewSearchFilterFlag();
  const { currentQueryParams, handleChange, facetsLoading, filterOptions } = useFilterContext();
  return (
    (isNewSearchFiltersEnabled || currentQueryParams.hullShape) && (
      <PickerSection anchor="hull_shape">
        <MultiSelectFilter
          title={filterTitle('hullShape')}
          searchPlaceholder="Search hull types"
          value={currentQueryParams.hullShape}
          options={filterOptions.hullShapeOptions}
          loading={facetsLoading}
          onSelect={(value) => handleChange('hullShape', value)}
        />
      </PickerSection>
    )
  );
};

/**
 * The names differ along the way: the choice is stored as hullMaterial, but its options come from
 * hullOptions.
 */
const HullMaterial = () => {
  const { currentQueryParams, handleChange, facetsLoading, filterOptions } = useFilterContext();
  return (
    <PickerSection anchor="hull_material">
      <FilterSelectOption
        title={filterTitle('hullMaterial')}
        singleSelect={false}
        value={currentQueryParams.hullMaterial}
        options={filterOptions.hullOptions}
        loading={facetsLoading}
        onSelect={(value) => handleChange('hullMaterial', value)}
      />
    </PickerSection>
  );
};

/**
 * The draft is a single limit on a slider from 0 to 20. The stored text is reduced to one bound
 * for the thumb, and a change writes back only the low end of the slider's range. The slider is
 * passed in whether the section is open or not, and hideSelector tells it which.
 */
const Draft = () => {
  const { currentQueryParams, handleChange, setLockedScroll, showFilters } = useFilterContext();
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // Memoized so that the slider gets a new callback only when handleChange itself changes.
  const change = useCallback(({ low }: SliderRange) => handleChange('draft', low), [handleChange]);
  return (
    <ExpandingSection anchor="draft" title={filterTitle('draft')} name="draft">
      <SingleValueSlider
        name="draft"
        unit={lengthUnit}
        hasDecimals
        min={0}
        max={20}
        numberSteps={19}
        value={getLoneBound(currentQueryParams.draft ?? '')}
        onChange={change}
        setLockedScroll={setLockedScroll}
        hideSelector={!showFilters.draft}
      />
    </ExpandingSection>
  );
};

/**
 * Only the exact text "true" counts as on. Switching off stores an empty string and not "false",
 * which leaves the search without a warranty value instead of asking for the opposite.
 */
const Warranty = () => {
  const styles = useStyles(createStyles);
  const { currentQueryParams, handleChange } = useFilterContext();
  const hasWarranty = currentQueryParams.hullWarranty === 'true';
  return (
    <FilterSection anchor="warranty">
      <LabeledToggle
        label={filterTitle('hullWarranty')}
        enabled={hasWarranty}
        onToggle={() => handleChange('hullWarranty', hasWarranty ? '' : 'true')}
        style={styles.warranty}
        labelStyle={styles.warrantyLabel}
      />
    </FilterSection>
  );
};

/** Sections that hold more than pills or the slider of a range. */
const OWN_SECTIONS: Partial<Record<FilterAnchorId, ComponentType>> &
  Record<BareAnchorId, ComponentType> = {
  engine: Engine,
  hull_shape: HullShape,
  hull_material: HullMaterial,
  draft: Draft,
  warranty: Warranty,
};

/**
 * Turns the row table around, from a section to the name of its slider range. Rows that lack a
 * section or a slider yield an empty array, which flatMap drops. If two rows named the same
 * section, the later one would win.
 */
const RANGES = new Map(
  FILTER_ROWS.flatMap(([name, { section, slider }]) =>
    section && slider ? [[section, name as SliderRangeName]] : [],
  ),
);

/** What fewer people filter by. */
export const AdvancedFilters = () =>
  [...ADVANCED_FILTER_ANCHORS].map((anchor) => {
    // This lookup must come first: an anchor with its own component would otherwise be drawn as a
    // bare range or as pills. An anchor found in neither table falls through to pills, so a new
    // one needs an entry only if pills do not suit it.
    const Section = OWN_SECTIONS[anchor];
    if (Section) return <Section key={anchor} />;
    const range = RANGES.get(anchor);
    return range ? (
      <RangeSection key={anchor} range={range} />
    ) : (
      <PillSection key={anchor} anchor={anchor} />
    );
  });

const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    warranty: { marginTop: spacing.md, paddingLeft: spacing.s12, paddingRight: spacing.s12 },
    warrantyLabel: {
      ...typography.sectionTitle,
      color: colors.basic.text.primary,
      letterSpacing: 0.75,
    },
  });

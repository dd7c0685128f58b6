/*
 * Renders a gallery of filter buttons, expanding sections, list rows, radio boxes and toggles.
 * Buttons and rows are fixed samples with a no-op handler. The radio boxes and the toggles do
 * respond: the radio boxes share one selected label, and the toggles and switches share one
 * boolean, so a press on one control also updates its neighbours. Both pieces of state live in
 * this component and start with a selection in place.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FilterButton } from '@/shared/components/buttons/FilterButton';
import { icons } from '@/shared/components/icons';
import { LabeledRadioBox } from '@/shared/components/inputs/LabeledRadioBox';
import { LabeledToggle } from '@/shared/components/inputs/LabeledToggle';
import { SwitchToggle } from '@/shared/components/inputs/SwitchToggle';
import { Expansion } from '@/shared/components/layout/Expansion';
import { ExpansionSection } from '@/shared/components/layout/ExpansionSection';
import { JustifiedListItem } from '@/shared/components/layout/JustifiedListItem';
import { ThemedText } from '@/theme';

import { GallerySection, Specimen } from '../Specimen';

/**
 * Makes the filter buttons and the pressable rows accept presses without changing any state here.
 */
const nothing = () => undefined;
/**
 * Filter counts tried on each variant: none, one digit and two digits. With three variants this
 * gives 3 × 3 = 9 buttons. The numbers double as React keys within a row, so a repeated count
 * would clash.
 */
const COUNTS = [0, 3, 12];

export default function Rows() {
  // Holds the label of the chosen radio box, and a box is enabled when its label equals this
  // value. That keeps at most one box enabled: pressing "Length" stores "Length" and thereby
  // disables "Price". The initial value has to match one of the labels, or no box would start
  // enabled.
  const [sort, setSort] = useState('Price');
  // Shared by two labelled toggles and two switches, with the second of each pair showing the
  // opposite value. Initially "Recent Price Drop" is on and "Includes Warranty" is off; pressing
  // any of the four flips them all, so both positions stay visible at once.
  const [isOn, setOn] = useState(true);

  // Just the 'default' filter button gets a 40 by 40 box. For the other variants the style
  // expression evaluates to false, which React Native ignores, so the box sizes itself by its
  // content. The chip is drawn at size 16 and the other two at 40.
  return (
    <GallerySection title="Rows and controls">
      <Specimen title="FilterButton: default, chip, nlp">
        {(['default', 'chip', 'nlp'] as const).map((variant) => (
          <View key={variant} style={{ flexDirection: 'row', gap: 24, height: 44 }}>
            {COUNTS.map((count) => (
              <View key={count} style={variant === 'default' && { width: 40, height: 40 }}>
                <FilterButton
                  size={variant === 'chip' ? 16 : 40}
                  variant={variant}
                  activeFiltersCount={count}
                  onPress={nothing}
                />
              </View>
            ))}
          </View>
        ))}
      </Specimen>
      <Specimen title="Expansion">
        <Expansion title="Sea Ray Models">
          <ThemedText variant="bodyDefault">Sundancer 320</ThemedText>
          <ThemedText variant="bodyDefault">SLX 280</ThemedText>
        </Expansion>
        <Expansion title="Rigid Inflatable Boats and Other Sport Boats with a Long Name">
          <ThemedText variant="bodyDefault">Content</ThemedText>
        </Expansion>
      </Specimen>
      <Specimen title="ExpansionSection">
        <ExpansionSection title="Boat Features">
          <ThemedText variant="bodyDefault">
            Bow thruster, teak deck, air conditioning and a generator that runs quietly all night.
          </ThemedText>
        </ExpansionSection>
        <ExpansionSection title="Propulsion">
          <JustifiedListItem label="Engine Make" value="Mercury" />
          <JustifiedListItem label="Total Power" value="700 hp" />
        </ExpansionSection>
      </Specimen>
      <Specimen title="JustifiedListItem">
        <JustifiedListItem label="Length" value="32 ft" showDivider />
        <JustifiedListItem
          label="Hull Material"
          value="Fibreglass reinforced plastic with a balsa core"
          showDivider
        />
        <JustifiedListItem
          label="Bow Thruster"
          icon={<icons.CheckCircle size={16} />}
          showDivider
        />
        <JustifiedListItem
          label="Pressable"
          value="More"
          icon={<icons.RightArrowIcon size={12} />}
          onPress={nothing}
          showDivider
        />
        <JustifiedListItem
          label="Icon left"
          value="Value"
          iconPosition="left"
          icon={<icons.PhoneIcon size={16} />}
          showDivider
        />
        <JustifiedListItem label="Disabled" value="More" onPress={nothing} disabled />
      </Specimen>
      <Specimen title="LabeledRadioBox">
        {['Price', 'Length', 'Recently Updated'].map((label) => (
          <LabeledRadioBox
            key={label}
            label={label}
            enabled={sort === label}
            onToggle={() => setSort(label)}
          />
        ))}
      </Specimen>
      <Specimen title="LabeledToggle, SwitchToggle">
        <View style={{ gap: 24, paddingTop: 10 }}>
          <LabeledToggle label="Recent Price Drop" enabled={isOn} onToggle={() => setOn(!isOn)} />
          <LabeledToggle label="Includes Warranty" enabled={!isOn} onToggle={() => setOn(!isOn)} />
        </View>
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <SwitchToggle switchOn={isOn} onPress={() => setOn(!isOn)} />
          <SwitchToggle switchOn={!isOn} onPress={() => setOn(!isOn)} />
        </View>
      </Specimen>
    </GallerySection>
  );
}

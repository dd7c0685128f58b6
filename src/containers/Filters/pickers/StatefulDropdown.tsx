/*
 * Offers one component for two kinds of filter and picks between them by popUpType. The single
 * choice is passed on whole, while the type and class variant keeps the popup's visibility and a
 * held copy of the options here. The applied value stays with the parent in both.
 */
import { useState } from 'react';
import type { ViewProps } from 'react-native';

import { getSelectedTypesLabels, type TypeClassSection } from '@/utils/search/typeClass';

import { EditMark } from './EditMark';
import { PickerField } from './PickerField';
import { SectionChecklist } from './SectionChecklist';
import { SingleChoiceField, type SingleChoiceProps } from './SingleChoiceField';

interface TypeClassProps {
  title?: string;
  value?: string;
  loading?: boolean;
  required?: boolean;
  style?: ViewProps['style'];
  options: readonly TypeClassSection[];
  onSelect: (searchOption: 'multiFacetedBoatTypeClass', value: string) => void;
}

const TypeClassField = ({
  title,
  value = '',
  loading = false,
  required,
  style,
  options,
  onSelect,
}: TypeClassProps) => {
  const [visible, setVisible] = useState(false);
  // A field with a value can be pressed while its options are still loading; without this check it
  // would be marked as open with nothing to show.
  const open = () => setVisible(options.length > 0);
  const isEmpty = value === '' && options.length === 0 && !loading;

  // New options would drop the ticks of an open checklist.
  const [offered, setOffered] = useState(options);
  // Setting state during render makes React render again at once, and the condition ends it, as
  // both are then the same array. Options that arrive while the checklist is open wait here until
  // it closes.
  if (!visible && options !== offered) setOffered(options);
  return (
    <>
      <PickerField
        title={title}
        required={required}
        value={value === '' ? 'Any' : getSelectedTypesLabels(offered, value)}
        isEmpty={isEmpty}
        disabled={isEmpty || (loading && value === '')}
        onPress={open}
        action={!isEmpty && <EditMark loading={loading} />}
        style={style}
      />
      <SectionChecklist
        title={title}
        visible={visible}
        hide={() => setVisible(false)}
        options={offered}
        value={value}
        searchOption="multiFacetedBoatTypeClass"
        onSelect={onSelect}
      />
    </>
  );
};

/**
 * Leaving popUpType out, or passing an empty string, selects the single choice.
 */
type Props =
  ({ popUpType: 'typeAndClass' } & TypeClassProps) | ({ popUpType?: '' } & SingleChoiceProps);

/** A filter field that opens the checklist of types and classes, or a list of single options. */
export const StatefulDropdown = (props: Props) =>
  props.popUpType === 'typeAndClass' ? (
    <TypeClassField {...props} />
  ) : (
    <SingleChoiceField {...props} />
  );

import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { getSelectedTypesLabels, type TypeClassSection } from '@/utils/search/typeClass';

import { DropdownPopup, type OptionDictionary } from './DropdownPopup';
import { EditMark } from './EditMark';
import { PickerField } from './PickerField';
import { SectionChecklist } from './SectionChecklist';

interface FieldProps {
  title?: string;
  value?: string;
  placeholder?: string;
  loading?: boolean;
  required?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface TypeAndClassProps extends FieldProps {
  popUpType: 'typeAndClass';
  options: readonly TypeClassSection[];
  onSelect: (searchOption: 'multiFacetedBoatTypeClass', value: string) => void;
}

interface SimpleProps extends FieldProps {
  popUpType?: '';
  options: readonly string[];
  onSelect: (option: string) => void;
  /** Shown in place of the value. */
  name?: string;
  dictionary?: OptionDictionary;
  /** Options are whole numbers, and in their order. */
  sortInteger?: boolean;
}

const TypeAndClassField = ({
  title,
  value = '',
  loading = false,
  required,
  style,
  options,
  onSelect,
}: TypeAndClassProps) => {
  const [visible, setVisible] = useState(false);
  const open = () => setVisible(options.length > 0);
  const isEmpty = value === '' && options.length === 0 && !loading;

  // The choice keeps its names while new options load.
  const [named, setNamed] = useState(options);
  if (options.length > 0 && options !== named) setNamed(options);
  return (
    <>
      <PickerField
        title={title}
        required={required}
        value={value === '' ? 'Any' : getSelectedTypesLabels(named, value)}
        isEmpty={isEmpty}
        disabled={isEmpty || loading}
        onPress={open}
        action={!isEmpty && <EditMark loading={loading} onPress={open} />}
        style={style}
      />
      <SectionChecklist
        title={title}
        visible={visible}
        hide={() => setVisible(false)}
        options={options}
        value={value}
        searchOption="multiFacetedBoatTypeClass"
        onSelect={onSelect}
      />
    </>
  );
};

const inOrder = (options: readonly string[], sortInteger: boolean): string[] =>
  sortInteger
    ? options
        .map((option) => Number.parseInt(option, 10))
        .sort((a, b) => a - b)
        .map(String)
    : [...options].sort();

const SimpleField = ({
  title,
  value = '',
  placeholder = '',
  loading = false,
  required,
  style,
  options,
  onSelect,
  name = '',
  dictionary,
  sortInteger = false,
}: SimpleProps) => {
  const [visible, setVisible] = useState(false);
  const open = () => setVisible(true);
  const listed = useMemo(() => inOrder(options, sortInteger), [options, sortInteger]);
  const hasNoChoice = options.length <= 1;
  const isEmpty = value === '' && hasNoChoice && !loading;

  const text = () => {
    if (name) return name;
    if (value) return dictionary?.[value] ?? value;
    if (hasNoChoice && !loading) return options[0] ?? 'No Options Available';
    return placeholder || 'Any';
  };

  return (
    <>
      <PickerField
        title={title}
        required={required}
        value={text()}
        isEmpty={isEmpty}
        disabled={isEmpty || value !== '' || loading}
        onPress={open}
        action={!isEmpty && <EditMark loading={loading} onPress={open} />}
        style={style}
      />
      <DropdownPopup
        options={listed}
        dictionary={dictionary}
        visible={visible}
        setValue={onSelect}
        hide={() => setVisible(false)}
      />
    </>
  );
};

/** A filter field that opens the checklist of types and classes, or a list of single options. */
export const StatefulDropdown = (props: TypeAndClassProps | SimpleProps) =>
  props.popUpType === 'typeAndClass' ? (
    <TypeAndClassField {...props} />
  ) : (
    <SimpleField {...props} />
  );

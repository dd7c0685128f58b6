import { useState } from 'react';

import { Input } from '@/shared/components/inputs/Input';

interface Props {
  label: string;
  testID: string;
  placeholder: string;
  /** What the field shows while it is not being typed into. */
  value: string;
  onChangeText: (text: string) => void;
  onBlur?: () => void;
}

/** Keeps what is typed as long as it has the focus: "1500." is on its way to 1500.50. */
export const NumberField = ({ value, onChangeText, onBlur, ...field }: Props) => {
  const [typed, setTyped] = useState<string>();

  return (
    <Input
      {...field}
      keyboardType="decimal-pad"
      value={typed ?? value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText(text);
      }}
      onBlur={() => {
        setTyped(undefined);
        onBlur?.();
      }}
    />
  );
};

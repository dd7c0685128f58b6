import { useState } from 'react';

import type { InputState } from '../inputs/BaseInput';
import { TextInput } from '../inputs/TextInput';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import {
  formatNumeric,
  formatPrice,
  groupThousands,
  handleNumericChange,
  handlePriceChange,
} from './numbers';

interface Props {
  value: number | null | undefined;
  onChange: (value: number | null) => void;
  onBlur?: () => void;
  placeholder?: string;
  accessibilityLabel?: string;
  unit: string;
  isPrice?: boolean;
  state?: InputState;
}

const InputLabel = ({ text }: { text: string }) => (
  <Text.Body variant="smallDefault" color={primaryTheme.colors.text.tertiary}>
    {text}
  </Text.Body>
);

/** Shows the form's number, and what is typed as long as the box has the focus: "12." may become 12.5. */
export const NumberInput = ({ value, onChange, onBlur, unit, isPrice, ...props }: Props) => {
  const [typed, setTyped] = useState<string>();
  const [format, handle] = isPrice
    ? [formatPrice, handlePriceChange]
    : [formatNumeric, handleNumericChange];
  const shown = typed ?? format(value);
  const keep = (text: string) => {
    // Regroups only after an edit at the end: in the middle, new commas would move the cursor.
    const isAtEnd = text.startsWith(shown) || shown.startsWith(text);
    // A comma after a point may start the cents, and regrouping would drop it.
    setTyped(isPrice && isAtEnd && !text.includes('.') ? groupThousands(text) : text);
  };
  return (
    <TextInput
      {...props}
      keyboardType="numeric"
      value={shown}
      onChangeText={(text) => {
        keep(text);
        handle(text, onChange);
      }}
      onBlur={() => {
        setTyped(undefined);
        onBlur?.();
      }}
      rightIcon={<InputLabel text={unit} />}
    />
  );
};

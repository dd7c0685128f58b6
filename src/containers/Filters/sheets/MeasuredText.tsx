import type { TextProps } from 'react-native';

import { Text } from '@/components/texts/Text';

export interface MeasuredTextProps extends TextProps {
  /** The text of each line, as it was laid out. */
  onLines: (lines: string[]) => void;
}

export const MeasuredText = ({ onLines, ...text }: MeasuredTextProps) => (
  <Text
    {...text}
    onTextLayout={({ nativeEvent }) => onLines(nativeEvent.lines.map((line) => line.text))}
  />
);

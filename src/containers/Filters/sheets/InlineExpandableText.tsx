/*
 * Cuts a text to a number of lines in two passes. The first render lays out the full text unseen
 * and collects its lines; truncateLines turns them into the short version, and the second render
 * shows that with a link to switch between short and full.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';

import { InlineToggleLink } from '@/components/texts/InlineToggleLink';
import { Text } from '@/components/texts/Text';

import { MeasuredText } from './MeasuredText';
import { truncateLines } from './truncateLines';

interface Props {
  text: string;
  numberOfLines?: number;
  style?: TextProps['style'];
  prefixText?: string;
  prefixComponent?: (prefixText: string) => ReactNode;
  /** The rest was opened. */
  onExpand?: () => void;
  testID?: string;
}

/** A text cut to a few lines, with a link at its end that opens the rest. */
export const InlineExpandableText = ({
  text,
  numberOfLines = 2,
  style,
  prefixText = '',
  prefixComponent,
  onExpand,
  testID,
}: Props) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const [isMeasured, setIsMeasured] = useState(false);
  // Undefined means the text is shown whole and gets no link.
  const [truncated, setTruncated] = useState<string>();
  // If prefixComponent is missing or returns null, the plain prefix text is used.
  const prefix = prefixComponent?.(prefixText) ?? prefixText;

  // Opacity 0 hides the text but still lays it out, which the measuring depends on. The prefix is
  // included because it takes up room on the first line. Both states are set together, so the
  // visible text appears with its cut already known.
  if (!isMeasured) {
    return (
      <View style={styles.unseen} aria-hidden>
        <MeasuredText
          style={style}
          onLines={(lines) => {
            setTruncated(truncateLines(lines, numberOfLines, prefixText));
            setIsMeasured(true);
          }}
        >
          {prefix}
          {text}
        </MeasuredText>
      </View>
    );
  }
  // onExpand is called on opening only, before the state changes.
  const toggle = () => {
    if (!isExpanded) onExpand?.();
    setIsExpanded(!isExpanded);
  };
  return (
    <Text testID={testID} style={style}>
      {prefix}
      {truncated === undefined || isExpanded ? text : truncated}
      {truncated !== undefined && (
        <>
          {isExpanded ? ' ' : '... '}
          <InlineToggleLink testID="inline-toggle-link" isExpanded={isExpanded} onPress={toggle} />
        </>
      )}
    </Text>
  );
};

const styles = StyleSheet.create({ unseen: { opacity: 0 } });

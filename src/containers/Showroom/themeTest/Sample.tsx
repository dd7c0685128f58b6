/*
 * Draws a captioned sample and, built on it, a titled run of samples for a list of tokens.
 * TokenSection calls caption and draw once for each token and hands both results to Sample, which
 * puts the caption above the drawing.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { ThemedText, useStyles, useTheme } from '@/theme';

import { createStyles } from './themeTestStyles';

export const Sample = ({ caption, children }: PropsWithChildren<{ caption: string }>) => {
  const styles = useStyles(createStyles);
  const { colors } = useTheme();
  return (
    <View style={styles.sample}>
      <ThemedText variant="captionInfo" color={colors.basic.text.tertiary}>
        {caption}
      </ThemedText>
      {children}
    </View>
  );
};

/**
 * Token is inferred as the union of the listed names, so caption and draw can index a theme table
 * with it without a cast.
 */
interface SectionProps<Token extends string> {
  title: string;
  /**
   * Each token is also a React key, so a name may stand in the list only once.
   */
  tokens: readonly Token[];
  caption: (token: Token) => string;
  draw: (token: Token) => React.ReactNode;
}

/** One sample a token, under the section's title. */
export const TokenSection = <Token extends string>({
  title,
  tokens,
  caption,
  draw,
}: SectionProps<Token>) => (
  <>
    <ThemedText variant="sectionTitle">{title}</ThemedText>
    {tokens.map((token) => (
      <Sample key={token} caption={caption(token)}>
        {draw(token)}
      </Sample>
    ))}
  </>
);

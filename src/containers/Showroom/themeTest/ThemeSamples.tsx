/*
 * Draws the theme's typography, spacing, radius, border width and icon tokens, followed by a small
 * form. The token names come from the fixed lists, while the values are looked up in the current
 * theme during render, so captions and drawings show the same numbers. TokenSection does the
 * looping for all groups but typography, whose entries bring their own label and sample text.
 */
import { ScrollView, View } from 'react-native';

import { ThemedIcon } from '@/components/icons/ThemedIcon';
import { ThemedText, useStyles, useTheme } from '@/theme';

import { Sample, TokenSection } from './Sample';
import { SampleForm } from './SampleForm';
import { createStyles } from './themeTestStyles';
import {
  BORDER_WIDTHS,
  ICONS,
  RADII,
  SPACING_PRIMARY,
  SPACING_SECONDARY,
  TYPOGRAPHY_SAMPLES,
} from './tokenLists';

/** Every token of the theme, drawn. */
export const ThemeSamples = () => {
  // The raw values are needed beside the styles, because each sample's caption prints a token's
  // value and its box takes that value as an inline style.
  const { colors, spacing, radius, borderWidth, icon } = useTheme();
  const styles = useStyles(createStyles);

  // Spread into both spacing sections, so primary and secondary tokens are captioned and drawn
  // alike. The parameter type is written out because there is no token list here to infer it from.
  const spacingSamples = {
    caption: (token: keyof typeof spacing) => `${token}: ${spacing[token]}px`,
    // Only the width comes from the token; the box's height is fixed, so the samples can be
    // compared by length.
    draw: (token: keyof typeof spacing) => (
      <View style={styles.strip}>
        <View style={[styles.spacingBox, { width: spacing[token] }]} />
      </View>
    ),
  };

  // With "handled", a tap that a child handles gets through while the keyboard is open, and any
  // other tap closes the keyboard. This matters for the form's text fields at the end. The
  // typography samples use the variant as their key, so a variant may be listed only once.
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <ThemedText variant="pageTitle">Typography Scale</ThemedText>
      {TYPOGRAPHY_SAMPLES.map(([variant, label, sample]) => (
        <Sample key={variant} caption={`${label} (${variant})`}>
          <ThemedText variant={variant}>{sample}</ThemedText>
        </Sample>
      ))}

      <View style={styles.tokens}>
        <ThemedText variant="pageTitle">Spacing & Sizing Tokens</ThemedText>
        <TokenSection
          title="Spacing Tokens (Primary)"
          tokens={SPACING_PRIMARY}
          {...spacingSamples}
        />
        <TokenSection
          title="Spacing Tokens (Secondary)"
          tokens={SPACING_SECONDARY}
          {...spacingSamples}
        />
        <TokenSection
          title="Radius Tokens"
          tokens={RADII}
          caption={(token) => `${token}: ${radius[token]}px`}
          draw={(token) => <View style={[styles.radiusBox, { borderRadius: radius[token] }]} />}
        />
        <TokenSection
          title="Border Width Tokens"
          tokens={BORDER_WIDTHS}
          caption={(token) => `${token}: ${borderWidth[token]}px`}
          draw={(token) => <View style={[styles.borderBox, { borderWidth: borderWidth[token] }]} />}
        />
        <TokenSection
          title="Icon Size Tokens"
          tokens={ICONS}
          caption={(token) => `${token}: ${icon[token].size}px (stroke: ${icon[token].stroke}px)`}
          draw={(token) => <ThemedIcon token={token} />}
        />
        <SampleForm />
        <ThemedText variant="bodyDefault" color={colors.basic.text.tertiary}>
          Spacing is aligned to a 4px grid to keep layout rhythm consistent across screens and
          components.
        </ThemedText>
      </View>
    </ScrollView>
  );
};

/*
 * Draws a raised card with a header row, a text and optional content below. The flags only add
 * styles after the basic ones, so they can be combined freely.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

interface Props {
  header: string;
  text: string;
  /**
   * Without an icon its frame is left out too, and the row's gap of 12 does not indent the header.
   */
  icon?: ReactNode;
  /** Below the text. */
  children?: ReactNode;
  /** A darker and tighter shadow. */
  shadowEnabled?: boolean;
  /**
   * Centres the icon and the header together, as one group.
   */
  centralizeHeader?: boolean;
  centralizeText?: boolean;
}

/** A raised card that says one thing. */
export const ShadowCard = ({
  header,
  text,
  icon,
  children,
  shadowEnabled = false,
  centralizeHeader = false,
  centralizeText = false,
}: Props) => (
  <View testID="card_container" style={[styles.card, shadowEnabled && styles.darkShadow]}>
    <View testID="icon_container" style={[styles.row, centralizeHeader && styles.centredRow]}>
      {icon ? <View testID="icon_component">{icon}</View> : null}
      <Text style={styles.header}>{header}</Text>
    </View>
    <Text style={[styles.text, centralizeText && styles.centredText]}>{text}</Text>
    {children}
  </View>
);

/**
 * `darkShadow` replaces the whole `boxShadow`, not parts of it: the blur goes from 12 to 3 and the
 * opacity from 0.1 to 0.3.
 */
const styles = StyleSheet.create({
  card: {
    padding: 20,
    borderRadius: 8,
    backgroundColor: legacyColors.card,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.1)',
  },
  darkShadow: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  centredRow: { justifyContent: 'center' },
  header: { flexShrink: 1, fontSize: 20, lineHeight: 26, fontWeight: '600' },
  text: { fontSize: 16, lineHeight: 24, fontWeight: '300' },
  centredText: { textAlign: 'center' },
});

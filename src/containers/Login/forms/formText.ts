/*
 * Text styles that the forms share, so that the same kind of text looks alike on each.
 */
import { StyleSheet } from 'react-native';

export const formText = StyleSheet.create({
  requirements: {
    marginBottom: 10,
    fontSize: 16,
    fontWeight: '400',
    letterSpacing: -0.16,
    lineHeight: 22.4,
  },
  plain: { fontSize: 14 },
  address: { fontSize: 16, fontWeight: '700', textAlign: 'center' },
});

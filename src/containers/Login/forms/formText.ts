import { StyleSheet } from 'react-native';

import { legacyColors } from '@/theme';

const text = { color: legacyColors.grey, fontFamily: legacyColors.font.primaryDisplayFont };

export const formText = StyleSheet.create({
  requirements: {
    ...text,
    marginBottom: 10,
    fontSize: 16,
    fontWeight: '400',
    letterSpacing: -0.16,
    lineHeight: 22.4,
  },
  plain: { ...text, fontSize: 14 },
  address: { ...text, fontSize: 16, fontWeight: '700', textAlign: 'center' },
});

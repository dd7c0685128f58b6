/*
 * Shows the logo in white with the maker's line below it, centred.
 */
import { StyleSheet, View } from 'react-native';

import { QMLogoSystemMessage } from '@/components/icons/QMLogoSystemMessage';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

const { color } = legacyColors;

/**
 * The wrapper makes the logo one accessible image with a spoken name; the maker's line stays
 * outside it and is read separately.
 */
export const LoginHeader = () => (
  <View style={styles.header}>
    <View accessible role="img" accessibilityLabel="Quaymart">
      <QMLogoSystemMessage width={250} height={48} color={color.white} />
    </View>
    <Text style={styles.maker}>Powered by Tidewell</Text>
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 4 },
  maker: { color: color.white, fontSize: 14 },
});

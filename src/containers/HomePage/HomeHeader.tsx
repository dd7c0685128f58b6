import { StyleSheet, View, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

/** The band at the top of the home page, light when `active`. */
export const HomeHeader = ({
  active = false,
  style,
  ...view
}: ViewProps & { active?: boolean }) => (
  <View
    testID="home_header"
    {...view}
    style={[
      styles.band,
      { backgroundColor: active ? legacyColors.main : legacyColors.dark },
      style,
    ]}
  />
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 70,
    paddingHorizontal: 15,
  },
});

import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

/** The page behind an older screen's content. */
export const PageWrapper = ({
  style,
  children,
}: PropsWithChildren<{ style?: ViewProps['style'] }>) => (
  <View style={[styles.page, style]}>{children}</View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'flex-start',
    backgroundColor: legacyColors.main,
  },
});

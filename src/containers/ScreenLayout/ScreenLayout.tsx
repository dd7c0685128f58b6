import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LoginModal } from '@/containers/Login/LoginModal';
import { SCREENS, TAB_NAMES } from '@/navigation/routes';
import { legacyColors } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { getBackgroundColor, handleStatusBarColors } from './frameColors';
import { NavBar } from './NavBar';

/** The frame of every main screen. */
export const ScreenLayout = ({ children }: PropsWithChildren) => {
  const { name: pathname } = useRoute();
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const isHome = pathname === SCREENS.HOME || pathname === TAB_NAMES.HOME;

  const isFocused = useIsFocused();
  const { backgroundColor } = getBackgroundColor({ pathname, fillBottom: true });
  const bandColor = isHome && isNLPSearchEnabled ? legacyColors.main : backgroundColor;

  // Whoever comes back to a screen finds its own status bar, not that of the last one.
  useEffect(() => {
    if (isFocused) handleStatusBarColors(pathname, bandColor);
  }, [isFocused, pathname, bandColor]);

  return (
    <SafeAreaView style={[styles.frame, getBackgroundColor({ pathname, fillBottom: false })]}>
      <View testID="status_bar_band" style={[styles.band, { backgroundColor: bandColor }]} />
      {children}
      <NavBar />
      <LoginModal />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'space-between' },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 500, zIndex: -1000 },
});

import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, type PropsWithChildren } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LoginModal } from '@/containers/Login/LoginModal';
import { pageOf, PAGES, SCREENS } from '@/navigation/pages';
import { legacyColors } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { NavBar } from './NavigationBar';

const { card, dark, main } = legacyColors;

/** The status bar is read against the colour of the band behind it. */
const handleStatusBarColors = (pathname: string, bandColor: string): void => {
  const style = bandColor === dark ? 'light-content' : 'dark-content';
  StatusBar.setBarStyle(pathname === SCREENS.SINGLE_LISTING ? 'default' : style, true);
};

/** The frame of every main screen. */
export const ScreenLayout = ({ children }: PropsWithChildren) => {
  const { name: pathname } = useRoute();
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const isFocused = useIsFocused();
  const page = pageOf(pathname);
  const { band = card, frame = card } = page ?? {};
  const bandColor = page === PAGES.HOME && isNLPSearchEnabled ? main : band;

  // Whoever comes back to a screen finds its own status bar, not that of the last one.
  useEffect(() => {
    if (isFocused) handleStatusBarColors(pathname, bandColor);
  }, [isFocused, pathname, bandColor]);

  return (
    <SafeAreaView style={[styles.frame, { backgroundColor: frame }]}>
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

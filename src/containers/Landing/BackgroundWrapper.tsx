/*
 * Lays the login header and the given children over the landing picture, and hides the status bar
 * only while the screen has focus, leaving it to other screens otherwise.
 */
import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StatusBar, StyleSheet } from 'react-native';

import { LandingPicture } from './LandingPicture';
import { LoginHeader } from './LoginHeader';

export const BackgroundWrapper = ({ testID, children }: PropsWithChildren<{ testID?: string }>) => (
  <LandingPicture testID={testID} style={styles.frame}>
    {useIsFocused() && <StatusBar hidden barStyle="light-content" />}
    <LoginHeader />
    {children}
  </LandingPicture>
);

const styles = StyleSheet.create({ frame: { paddingTop: 40 } });

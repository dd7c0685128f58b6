import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StatusBar } from 'react-native';

import { LandingPicture } from './LandingPicture';
import { LoginHeader } from './LoginHeader';

export const BackgroundWrapper = ({ testID, children }: PropsWithChildren<{ testID?: string }>) => (
  <LandingPicture testID={testID}>
    {useIsFocused() && <StatusBar hidden barStyle="light-content" />}
    <LoginHeader />
    {children}
  </LandingPicture>
);

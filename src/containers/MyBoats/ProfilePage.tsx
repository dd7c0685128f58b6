import { StyleSheet, View } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';

import { MyBoatsContext } from './MyBoatsContext';
import { MyBoatsHeader } from './MyBoatsHeader';
import { MyBoatsTabNavigator } from './MyBoatsTabNavigator';
import { useMyBoatsOperations } from './useMyBoatsOperations';

/** What the user likes, looks for, writes and sells. */
export const ProfilePage = () => {
  const { operations } = useMyBoatsOperations();
  return (
    <ScreenLayout>
      <MyBoatsContext.Provider value={operations}>
        <MyBoatsHeader />
        <View testID="profile-page-container" style={styles.tabs}>
          <MyBoatsTabNavigator />
        </View>
      </MyBoatsContext.Provider>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({ tabs: { flex: 1 } });

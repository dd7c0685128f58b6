/*
 * Loads the user record and the profile record and shows one of three states: the editor, an error
 * with a retry, or a spinner with a notice. The editor appears once both records are there.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Header } from '@/components/layout/Header';
import { Wrapper } from '@/components/layout/Wrapper';
import { ErrorButton } from '@/components/messages/ErrorButton';
import { SlowNotice } from '@/components/messages/SlowNotice';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { AboveKeyboard } from '@/platform/keyboard';
import { useUser, useUserProfile } from '@/queries/user';
import { legacyColors } from '@/theme';

import { ProfileEditor } from './ProfileEditor';

/** The user's name, phone and address. */
export const ProfileForm = () => {
  const user = useUser();
  // 'always' fetches again on mount and on focus even when the cached profile still counts as
  // fresh. The editor merges the newer data into its form.
  const profile = useUserProfile({ refetchOnMount: 'always', refetchOnWindowFocus: 'always' });
  const isKnown = Boolean(user.data && profile.data);
  // A refetch can fail while older data is still held. Testing `isKnown` first keeps the editor,
  // and whatever was typed in it, on the screen.
  const hasFailed = !isKnown && (user.isError || profile.isError);

  return (
    <ScreenLayout>
      <Wrapper>
        <AboveKeyboard style={styles.page}>
          <Header title="Profile" capitaliseTitle={false} variant="newPrimary" atStart={false} />
          {isKnown && <ProfileEditor user={user.data} profile={profile.data} />}
          {hasFailed && (
            <ErrorButton
              message="Trouble Loading Your Profile."
              actionText="Try Again?"
              handlePress={() => {
                // Both are asked again, whichever of them failed, since the editor needs the two
                // together.
                void user.refetch();
                void profile.refetch();
              }}
            />
          )}
          {!isKnown && !hasFailed && (
            <View style={styles.loading}>
              <ActivityIndicator testID="loader" size="large" color={legacyColors.accent} />
              <SlowNotice />
            </View>
          )}
        </AboveKeyboard>
      </Wrapper>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { flex: 1, justifyContent: 'center' },
});

import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { showAlert } from '@/platform/alerts';
import { AboveKeyboard } from '@/platform/keyboard';
import {
  useUpdateProfileMutation,
  useUser,
  useUserProfile,
  type UserProfileRecord,
  type UserRecord,
} from '@/queries/user';
import { TapButton } from '@/shared/components/buttons/TapButton';
import { ControlledInput } from '@/shared/components/inputs/ControlledInput';
import { CardWrapper } from '@/shared/components/layout/CardWrapper';
import { Header } from '@/shared/components/layout/Header';
import { ErrorButton } from '@/shared/components/messages/ErrorButton';
import { Errors } from '@/shared/components/messages/Errors';
import { Title } from '@/shared/components/texts/Title';
import { HTTP_STATUS } from '@/shared/constants/http';
import { PROVIDERS } from '@/shared/constants/providers';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/shared/lib/toast';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, logEvent } from '@/utils/analytics';
import { phoneFormatter, phoneParser } from '@/utils/contactDetails';
import { HttpClientError } from '@/utils/http';

import { formScheme, toFormValues, toProfile, zipCodeParser } from './profileFields';
import { useDeleteAccount } from './useDeleteAccount';

const RETURN_MS = 1500;

const tell = (type: 'GENERIC_SUCCESS' | 'GENERIC_ERROR', text1: string) =>
  showToast({ type: ToastTypes[type], text1 });

const openPasswordForm = () =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.PROFILE,
    params: { screen: SCREENS.CHANGE_PASSWORD },
  });

interface Props {
  user?: UserRecord;
  profile?: UserProfileRecord;
}

const Form = ({ user, profile }: Props) => {
  const navigation = useNavigation();
  const provider = useAppSelector(({ auth }) => auth.provider);
  const { handleDeleteAccount } = useDeleteAccount();
  const { mutateAsync: updateProfile, isPending, error } = useUpdateProfileMutation();
  const { control, handleSubmit, reset, formState } = useForm({
    defaultValues: toFormValues(user, profile),
    resolver: zodResolver(formScheme),
  });
  const { isDirty, errors } = formState;

  // What the user has changed stays, whatever arrives meanwhile.
  useEffect(() => {
    reset(toFormValues(user, profile), { keepDirtyValues: true });
  }, [profile, reset, user]);

  const submit = handleSubmit(async (values) => {
    void logEvent(FIREBASE_EVENTS.EDIT_PROFILE);
    try {
      await updateProfile(toProfile(values));
    } catch {
      tell('GENERIC_ERROR', TOAST_MESSAGES.PROFILE.ERROR);
      return;
    }
    reset(values);
    tell('GENERIC_SUCCESS', TOAST_MESSAGES.PROFILE.SUCCESS);
    setTimeout(() => {
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    }, RETURN_MS);
  });

  usePreventRemove(isDirty, ({ data: { action } }) =>
    showAlert('Save changes?', 'Do you want to save your changes before you leave this page?', [
      { text: 'Leave', style: 'cancel', onPress: () => navigation.dispatch(action) },
      { text: 'Save', onPress: () => void submit() },
    ]),
  );

  return (
    <>
      {error && <Errors show message={error.message} style={styles.failure} />}
      <ScrollView
        testID="profile_view"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Title title="My Info" />
        <CardWrapper style={styles.card}>
          <ControlledInput
            control={control}
            name="firstname"
            label="First Name"
            placeholder="First Name"
            required
            testID="first_name_input"
          />
          <ControlledInput
            control={control}
            name="lastname"
            label="Last Name"
            placeholder="Last Name"
            required
            testID="last_name_input"
          />
          <ControlledInput
            control={control}
            name="email"
            label="Email"
            placeholder="Email"
            required
            editable={false}
            testID="email_input"
          />
          <ControlledInput
            control={control}
            name="phone"
            label="Phone"
            placeholder="NNN-NNN-NNNN"
            keyboardType="numeric"
            formatter={phoneFormatter}
            parser={phoneParser}
          />
        </CardWrapper>
        <Title title="Location" />
        <CardWrapper style={styles.card}>
          <ControlledInput
            control={control}
            name="street"
            label="Address 1"
            placeholder="Street Address"
          />
          <ControlledInput
            control={control}
            name="street2"
            label="Address 2"
            placeholder="Street Address 2"
          />
          <View style={styles.row}>
            <View style={styles.half}>
              <ControlledInput control={control} name="city" label="City" placeholder="City" />
            </View>
            <View style={styles.half}>
              <ControlledInput control={control} name="state" label="State" placeholder="State" />
            </View>
          </View>
          <ControlledInput
            control={control}
            name="zip"
            label="Zip Code"
            placeholder="Zip Code (5 digits)"
            required
            keyboardType="numeric"
            maxLength={5}
            parser={zipCodeParser}
            testID="zip_code_input"
          />
        </CardWrapper>
        {Object.entries(errors).map(([name, { message }]) => (
          <Errors key={name} show message={message} />
        ))}
        {provider === PROVIDERS.COGNITO && (
          <TapButton variant="transparent" text="Change Password" handlePress={openPasswordForm} />
        )}
        <TapButton
          variant="transparent"
          text="Delete Account"
          textStyle={styles.delete}
          handlePress={handleDeleteAccount}
        />
      </ScrollView>
      <View style={styles.bar}>
        <TapButton
          testID="update_profile_button"
          text="Update"
          disabled={!isDirty}
          isLoading={isPending}
          handlePress={() => void submit()}
        />
      </View>
    </>
  );
};

/** The user's name, phone and address. */
export const ProfileForm = () => {
  const user = useUser();
  const profile = useUserProfile();
  const { error } = profile;
  const isEmpty =
    error instanceof HttpClientError && error.response?.status === HTTP_STATUS.NOT_FOUND;
  const isKnown = Boolean(user.data && (profile.data || isEmpty));
  const hasFailed = !isKnown && (user.isError || (profile.isError && !isEmpty));

  return (
    <ScreenLayout>
      <AboveKeyboard style={styles.page}>
        <Header title="Profile" capitaliseTitle={false} variant="newPrimary" atStart={false} />
        {isKnown && <Form user={user.data} profile={profile.data} />}
        {hasFailed && (
          <ErrorButton
            message="Trouble Loading Your Profile."
            actionText="Try Again?"
            handlePress={() => {
              void user.refetch();
              void profile.refetch();
            }}
          />
        )}
        {!isKnown && !hasFailed && (
          <ActivityIndicator
            testID="loader"
            size="large"
            color={legacyColors.accent}
            style={styles.page}
          />
        )}
      </AboveKeyboard>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, paddingBottom: 24 },
  card: { gap: 12, padding: 16, alignItems: 'stretch' },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  failure: { margin: 12 },
  delete: { color: legacyColors.error },
  bar: {
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
});

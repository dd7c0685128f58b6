/*
 * Edits the profile, saves it and closes the page afterwards. React Hook Form holds the values and
 * a zod scheme judges them; fetched records come in through `reset`, and a save goes out through
 * `toProfile` and the update mutation. The form's `isDirty` ties the parts together: it enables
 * the Update button, guards against leaving with unsaved changes and holds back the automatic
 * return.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { Errors } from '@/components/messages/Errors';
import { PROVIDERS } from '@/constants/providers';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { openInMyBoats, SCREENS } from '@/navigation';
import { showAlert } from '@/platform/alerts';
import { dismissKeyboard } from '@/platform/keyboard';
import { useUpdateProfileMutation, type UserProfileRecord, type UserRecord } from '@/queries/user';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { showFailure } from '@/utils/http';

import { formScheme, toFormValues, toProfile } from './profileFields';
import { ProfileInputs } from './ProfileInputs';
import { ProfileLoadingOverlay } from './ProfileLoadingOverlay';
import { useDeleteAccount } from './useDeleteAccount';

/**
 * A saved page closes by itself after 1.5 seconds, unless a new edit stops the timer first.
 */
const RETURN_MS = 1500;

const openPasswordForm = () => openInMyBoats(SCREENS.CHANGE_PASSWORD);

interface Props {
  user?: UserRecord;
  profile?: UserProfileRecord;
}

export const ProfileEditor = ({ user, profile }: Props) => {
  const navigation = useNavigation();
  const provider = useAppSelector(({ auth }) => auth.provider);
  const { isDeleting, handleDeleteAccount } = useDeleteAccount();
  // `isSuccess` and `error` describe the latest save and outlast it, so below they count only
  // together with the state of the form.
  const { mutateAsync: updateProfile, isPending, isSuccess, error } = useUpdateProfileMutation();
  // The default values are taken on the first render only; records that arrive later come in
  // through the effect below.
  const { control, handleSubmit, reset, formState } = useForm({
    defaultValues: toFormValues(user, profile),
    resolver: zodResolver(formScheme),
  });
  // React Hook Form tracks which of these are read during render, and reading them here makes the
  // component render again when they change.
  const { isDirty, isSubmitted, errors } = formState;

  // Newly fetched data updates the form, but not the fields that the user has edited.
  useEffect(() => {
    // If the user has edited the phone and a refetch brings a new city, the city is updated and
    // the typed phone stays.
    reset(toFormValues(user, profile), { keepDirtyValues: true });
  }, [profile, reset, user]);

  // `handleSubmit` calls the inner function only when the scheme accepts the values; otherwise it
  // fills `errors`, which are listed above the Update button.
  const submit = useOneAtATime(
    handleSubmit(async (values) => {
      // Whatever is typed from now on would be lost with the save's success.
      dismissKeyboard();
      // Sent before the request, so it counts attempts, including those that fail.
      sendEvent(FIREBASE_EVENTS.EDIT_PROFILE);
      try {
        // `mutateAsync` rejects on failure, which is what leads to the `catch`; plain `mutate`
        // would not.
        await updateProfile(toProfile(values));
        // Makes the saved values the new defaults, so `isDirty` turns false. Without this the
        // leave alert would still appear and the page would not close by itself.
        reset(values);
        showToast({ type: ToastTypes.GENERIC_SUCCESS, text1: TOAST_MESSAGES.PROFILE.SUCCESS });
      } catch (failure) {
        showFailure(failure, TOAST_MESSAGES.PROFILE.ERROR);
      }
    }),
  );

  // `isSuccess` stays true after a save, so a further edit has to turn this off through `isDirty`.
  const isSaved = isSuccess && !isDirty;
  useEffect(() => {
    if (!isSaved) return undefined;
    const timer = setTimeout(() => {
      // By then the user may be on another screen, where going back would close the wrong one.
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    }, RETURN_MS);
    // Stops the return when the user edits again within the delay or the page is unmounted.
    return () => clearTimeout(timer);
  }, [isSaved, navigation]);

  usePreventRemove(isDirty, ({ data: { action } }) => {
    // A pending save may close the page while the alert is open; its buttons then do nothing.
    const ifStillHere = (act: () => void) => () => navigation.isFocused() && act();
    // Leave repeats the navigation that was held back. Save does not: the page closes through the
    // timer after a success, and stays open when the values are refused or the request fails.
    showAlert('Save changes?', 'Do you want to save your changes before you leave this page?', [
      { text: 'Leave', style: 'cancel', onPress: ifStillHere(() => navigation.dispatch(action)) },
      { text: 'Save', onPress: ifStillHere(() => void submit()) },
    ]);
  });

  return (
    <>
      {/* A save whose answer was lost may have arrived: newer data ends `isSubmitted`. */}
      {error && isDirty && isSubmitted && (
        <Errors show message={error.message} style={styles.failure} />
      )}
      <ScrollView
        testID="profile_view"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <ProfileInputs control={control} />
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
      {/* Beside the button, so that whoever presses it reads what is wrong. */}
      <View style={styles.bar}>
        {Object.entries(errors).map(([name, { message }]) => (
          <Errors key={name} show message={message} />
        ))}
        <TapButton
          testID="update_profile_button"
          text="Update"
          disabled={!isDirty}
          handlePress={() => void submit()}
        />
      </View>
      {(isPending || isDeleting) && <ProfileLoadingOverlay />}
    </>
  );
};

const styles = StyleSheet.create({
  content: { gap: 12, paddingBottom: 24 },
  failure: { margin: 12 },
  delete: { color: legacyColors.error },
  bar: {
    gap: 8,
    padding: 12,
    borderTopWidth: 1,
    borderTopColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
});

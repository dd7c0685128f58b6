import { EditListingScreenBase, type ValidListing } from '@packages/seller';
import {
  useNavigation,
  usePreventRemove,
  useRoute,
  type RouteProp,
} from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { showAlert } from '@/platform/alerts';
import { AboveKeyboard } from '@/platform/keyboard';
import { photos } from '@/platform/photos';
import { useListingDetailsQuery } from '@/queries/ownListings';
import { Header } from '@/shared/components/layout/Header';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/shared/lib/toast';
import { legacyColors } from '@/theme';

import { toFormValues } from './listingValues';
import { useUpdateListing } from './useUpdateListing';

const DEVICE = { takePhoto: photos.takePhoto, pickPhotos: photos.pickPhotos, showAlert };

const IN_REVIEW = 'Changes typically take up to 30 minutes to appear on your listing.';

const describeSuccess = (missing: number): string => {
  if (missing === 0) return `Your updates are on the way! ${IN_REVIEW}`;
  const photosMissing = missing === 1 ? 'One photo' : `${missing} photos`;
  return `${photosMissing} could not be uploaded. Please add what is missing again. Your other updates are on the way! ${IN_REVIEW}`;
};

const tellFailure = () =>
  showToast({ type: ToastTypes.GENERIC_ERROR, text1: TOAST_MESSAGES.LISTING.ERROR });

type EditRoute = RouteProp<Record<string, { listingId?: string } | undefined>>;

/** Changes one of the user's own listings. */
export const EditListingScreen = () => {
  const listingId = useRoute<EditRoute>().params?.listingId ?? '';
  const navigation = useNavigation();
  const { data, isError } = useListingDetailsQuery(listingId);
  const { updateListing } = useUpdateListing(listingId);
  const values = useMemo(() => data && toFormValues(data), [data]);

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  const [isDirty, setIsDirty] = useState(false);
  usePreventRemove(isDirty, ({ data: { action } }) =>
    showAlert('Discard changes?', 'If you cancel now, all unsaved changes will be lost.', [
      { text: 'Keep Editing', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: () => navigation.dispatch(action) },
    ]),
  );

  const hasNothing = isError && !data;
  useEffect(() => {
    if (!hasNothing) return;
    tellFailure();
    if (navigation.canGoBack()) navigation.goBack();
  }, [hasNothing, navigation]);

  const save = async (edited: ValidListing) => {
    try {
      const { images, missing } = await updateListing(edited);
      showAlert('Changes Submitted', describeSuccess(missing), [
        { text: 'Back to Edit', style: 'cancel' },
        { text: 'Continue', onPress: goBack },
      ]);
      return images;
    } catch {
      tellFailure();
      return undefined;
    }
  };

  return (
    <ScreenLayout>
      <Header
        title="Edit Boat Listing"
        variant="newPrimary"
        capitaliseTitle={false}
        atStart={false}
      />
      {values ? (
        <AboveKeyboard style={styles.form}>
          <EditListingScreenBase
            values={values}
            onSave={save}
            onCancel={goBack}
            onDirtyChange={setIsDirty}
            device={DEVICE}
          />
        </AboveKeyboard>
      ) : (
        <ActivityIndicator
          testID="edit-listing-loader"
          size="large"
          color={legacyColors.accent}
          style={styles.form}
        />
      )}
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({ form: { flex: 1 } });

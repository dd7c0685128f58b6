/*
 * Loads one listing afresh, shows it in the form of the seller package and saves the edited
 * values. Each attempt to leave with unsaved changes or during a save passes through one handler,
 * which lets it go, asks, cancels the save or puts the navigation off. A successful save ends in
 * an alert whose "Continue" leaves the screen; a failed one keeps the form open for another try.
 * The refs carry what this handler and the alert need at once, without waiting for a render.
 */
import { EditListingScreenBase, type ValidListing } from '@packages/seller';
import {
  useNavigation,
  usePreventRemove,
  useRoute,
  type NavigationAction,
  type RouteProp,
} from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Header } from '@/components/layout/Header';
import { useIsSlow } from '@/components/messages/SlowNotice';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { reportFailure } from '@/lib/reportFailure';
import { TOAST_MESSAGES } from '@/lib/toast';
import type { PageParams } from '@/navigation';
import { showAlert } from '@/platform/alerts';
import { AboveKeyboard, dismissKeyboard } from '@/platform/keyboard';
import { photos } from '@/platform/photos';
import { useListingDetailsQuery } from '@/queries/ownListings';
import { legacyColors } from '@/theme';
import { showFailure } from '@/utils/http';

import { toFormValues } from './listingValues';
import { log } from './photoUploads';
import { useInterruptedEdits } from './useInterruptedEdits';
import { useUpdateListing } from './useUpdateListing';

/**
 * Created once outside the component, so the form gets the same object on every render.
 */
const DEVICE = {
  takePhoto: photos.takePhoto,
  pickPhotos: photos.pickPhotos,
  showAlert,
  AboveKeyboard,
  dismissKeyboard,
};

const IN_REVIEW = 'Changes typically take up to 30 minutes to appear on your listing.';

/**
 * With 0 missing photos only the good news is told; 1 gives "One photo" and "it", and 3 gives "3
 * photos" and "them".
 */
const describeSuccess = (missing: number): string => {
  if (missing === 0) return `Your updates are on the way! ${IN_REVIEW}`;
  const [photosMissing, them] = missing === 1 ? ['One photo', 'it'] : [`${missing} photos`, 'them'];
  return `${photosMissing} could not be uploaded. To send ${them}, go back to edit and save again. Your other updates are on the way! ${IN_REVIEW}`;
};

const SLOW_SAVE =
  'This takes longer than usual. You can cancel: your changes stay here, but may already be saved.';

/** What the back key, "Cancel" and the arrow in the header do. */
const GOING_BACK: ReadonlySet<string> = new Set(['GO_BACK', 'POP']);

/** Shows the error at the top, so that it does not cover "Save", which is needed to retry. */
const tellFailure = (error: unknown) =>
  showFailure(error, TOAST_MESSAGES.LISTING.ERROR, { position: 'top' });

/**
 * Anything can be thrown: for a value that is no Error the name is logged as unknown and the value
 * itself serves as the message. Stack and cause go out as reports of their own, where there are
 * any.
 */
const logSaveFailure = (listingId: string, imageCount: number, failure: unknown) => {
  const error = failure instanceof Error ? failure : undefined;
  const parts = [
    'EditListing save failed',
    `listingId=${listingId}`,
    `imageCount=${imageCount}`,
    `errorName=${error?.name ?? 'unknown'}`,
    `errorMessage=${error?.message ?? failure}`,
  ];
  reportFailure(parts.join(' | '), failure);
  if (error?.stack) reportFailure(`EditListing save error stack: ${error.stack}`, error);
  if (error?.cause) reportFailure(`EditListing save error cause: ${error.cause}`, error);
};

/** Changes one of the user's own listings. */
export const EditListingScreen = () => {
  const listingId = useRoute<RouteProp<PageParams, 'editListing'>>().params.listingId;
  const navigation = useNavigation();
  const {
    data,
    error: failure,
    dataUpdatedAt,
    isFetchedAfterMount,
  } = useListingDetailsQuery(listingId);
  const { updateListing } = useUpdateListing(listingId);
  // Wait for fresh data: saving sends all values, so stale cached ones could undo a later change.
  const [cachedAt] = useState(dataUpdatedAt);
  // The same time stamp as at mount means that the data is still the cached copy, so it is held
  // back and the loader stays. With an empty cache the stamp starts at 0, and the first answer
  // changes it.
  const fresh = dataUpdatedAt === cachedAt ? undefined : data;
  const values = useMemo(() => fresh && toFormValues(fresh), [fresh]);

  const goBack = useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
  }, [navigation]);

  const [isDirty, setIsDirty] = useState(false);
  const [isSaving, setIsSaving] = useState(false);
  const isSlow = useIsSlow(isSaving);
  // Lets the leave handler reach the controller of the running save.
  const saving = useRef<AbortController>(undefined);
  const interrupted = useInterruptedEdits(listingId);
  // Set when the user continues although photos are missing. The alert has already told them, so
  // leaving must not ask about unsaved changes again.
  const knowsWhatIsMissing = useRef(false);
  /** What a link or push was to open during a save: it opens after it. */
  const waiting = useRef<NavigationAction>(undefined);
  // The order of the cases matters. During a save, a link or push is put off, while going back
  // does nothing at first and cancels the save once it is slow; the screen stays open either way.
  // Only without a save is the user asked about discarding.
  usePreventRemove(isDirty || isSaving, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (knowsWhatIsMissing.current) leave();
    else if (isSaving && !GOING_BACK.has(action.type)) {
      // A copy without the library's mark, by which this screen would not be asked again.
      const { type, payload, target } = action;
      // There is room for one action, so a later link replaces an earlier one.
      waiting.current = { type, payload, target };
    } else if (isSlow) saving.current?.abort();
    else if (!isSaving) {
      showAlert('Discard changes?', 'If you cancel now, all unsaved changes will be lost.', [
        { text: 'Keep Editing', style: 'cancel' },
        { text: 'Discard', style: 'destructive', onPress: leave },
      ]);
    }
  });

  // The cache also keeps the failure of an earlier visit, until this one has its answer.
  const hasNothing = Boolean(failure) && isFetchedAfterMount && !fresh;
  // A refetch that fails once the form is shown does not get here, because fresh is set by then;
  // the user keeps the form and the edits.
  useEffect(() => {
    if (!hasNothing) return;
    tellFailure(failure);
    goBack();
  }, [failure, hasNothing, goBack]);

  // Resolves to the result of the update, or to undefined if the save failed or was cancelled; the
  // failure has been shown by then.
  const save = async (edited: ValidListing) => {
    const imageCount = edited.images.length;
    // Each save needs its own controller, since an aborted one stays aborted and would cancel the
    // next attempt at once.
    const { signal } = (saving.current = new AbortController());
    setIsSaving(true);
    log('save start', `listingId=${listingId}`, `imageCount=${imageCount}`);
    try {
      const saved = await updateListing(edited, signal);
      // Taken out of the ref before the alert opens, so "Back to Edit" drops the postponed link
      // and a later save does not open it.
      const next = waiting.current;
      waiting.current = undefined;
      showAlert('Changes Submitted', describeSuccess(saved.missing), [
        { text: 'Back to Edit', style: 'cancel' },
        {
          text: 'Continue',
          onPress: () => {
            // Has to be set before the navigation below, which makes the leave handler read it.
            knowsWhatIsMissing.current = saved.missing > 0;
            if (next) navigation.dispatch(next);
            else goBack();
          },
        },
      ]);
      return saved;
    } catch (error) {
      // The user cancelled this save, so it is neither logged nor shown as an error.
      if (signal.aborted) return undefined;
      logSaveFailure(listingId, imageCount, error);
      tellFailure(error);
      return undefined;
    } finally {
      setIsSaving(false);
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
        <EditListingScreenBase
          values={values}
          {...interrupted}
          onSave={save}
          slowNotice={isSlow ? SLOW_SAVE : undefined}
          onCancel={goBack}
          onDirtyChange={setIsDirty}
          device={DEVICE}
        />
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

const styles = StyleSheet.create({
  form: { flex: 1 },
});

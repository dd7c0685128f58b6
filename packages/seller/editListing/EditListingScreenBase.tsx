import { zodResolver } from '@hookform/resolvers/zod';
import isEqual from 'fast-deep-equal';
import { use, useEffect, useRef, useState } from 'react';
import {
  FormProvider,
  useForm,
  useFormContext,
  type FieldErrors,
  type Resolver,
} from 'react-hook-form';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { DeviceContext, useDevice, type SellerDevice } from '../device';
import { Button } from '../kit/Button';
import { ScreenWrapper } from '../kit/ScreenWrapper';
import { SectionList, type SectionListHandle } from '../kit/SectionList';
import { primaryTheme } from '../theme';
import { PendingWrites } from './pendingWrites';
import {
  rulesFor,
  type EditListingFormValues,
  type EditListingImage,
  type ValidListing,
} from './schema';
import { findFirstField, useSectionErrors } from './sectionErrors';
import { LISTING_SECTION, SECTIONS } from './sections';

const { colors, sizes } = primaryTheme;

const describeErrors = (count: number) =>
  count === 1 ? '1 field with error' : `${count} fields with errors`;

interface SavedPhotos {
  images: EditListingImage[];
  /** How many photos failed to upload. */
  missing: number;
}

export type ListingEdits = Partial<EditListingFormValues>;

interface Props {
  /** Newer ones fill the fields that hold no unsaved change, until something has been saved. */
  values: EditListingFormValues;
  /** Unsaved edits to restore. */
  edits?: ListingEdits;
  /** Gives the listing's photos as they are now, or nothing when it could not be saved. */
  onSave: (values: ValidListing) => Promise<SavedPhotos | undefined>;
  /** A notice to show while a save is slow; it also enables "Cancel" during the save. */
  slowNotice?: string;
  onCancel: () => void;
  /** Called on unmount with the fields that differ from the last saved listing. */
  onLeave: (edits: ListingEdits) => void;
  /** Called with whether the form has unsaved changes. */
  onDirtyChange: (isDirty: boolean) => void;
  device: SellerDevice;
}

/** Changes a listing, section by section. */
export const EditListingScreenBase = ({ values, edits, onSave, device, ...props }: Props) => {
  const [pendingWrites] = useState(() => new Set<() => void>());
  /** After a save the server may still answer with the old details for a while. */
  const [kept, setKept] = useState<EditListingFormValues>();
  const current = kept ?? values;
  const form = useForm<EditListingFormValues, unknown, ValidListing>({
    defaultValues: { ...current, ...edits },
    values: current,
    resetOptions: { keepDirtyValues: true },
    resolver: zodResolver(rulesFor(current)) as Resolver<
      EditListingFormValues,
      unknown,
      ValidListing
    >,
    mode: 'all',
    shouldFocusError: false,
  });
  const { register, resetDefaultValues, setValue } = form;
  // A change that has arrived after all no longer counts as one: the next newer value replaces it.
  useEffect(() => resetDefaultValues(current), [current, resetDefaultValues]);
  useEffect(() => {
    for (const [key, value] of Object.entries(edits ?? {})) {
      const name = key as keyof ListingEdits;
      // Unregistered, a list would count as changed entry by entry, and mix with a newer one.
      register(name);
      setValue(name, value, { shouldDirty: true });
    }
  }, [edits, register, setValue]);

  const save = async (edited: ValidListing) => {
    setKept(current);
    const saved = await onSave(edited);
    if (!saved) setKept(kept);
    return saved;
  };
  return (
    <DeviceContext value={device}>
      <PendingWrites value={pendingWrites}>
        <FormProvider {...form}>
          <ConnectedScreenWrapper {...props} onSave={save} />
        </FormProvider>
      </PendingWrites>
    </DeviceContext>
  );
};

const ConnectedScreenWrapper = ({
  onSave,
  slowNotice,
  onCancel,
  onLeave,
  onDirtyChange,
}: Omit<Props, 'values' | 'edits' | 'device'>) => {
  const form = useFormContext<EditListingFormValues, unknown, ValidListing>();
  const { isDirty, isSubmitted, defaultValues } = form.formState;
  const former = defaultValues as EditListingFormValues;
  const { sectionErrors, total } = useSectionErrors();
  const pendingWrites = use(PendingWrites);
  const { AboveKeyboard, dismissKeyboard } = useDevice();
  const [isSaving, setIsSaving] = useState(false);
  const isLocked = useRef(false);
  const list = useRef<SectionListHandle>(null);
  useEffect(() => onDirtyChange(isDirty), [isDirty, onDirtyChange]);

  const showFirstError = (errors: FieldErrors<EditListingFormValues>) => {
    const { section, name } = findFirstField(Object.keys(errors));
    if (name) list.current?.show(section, () => form.setFocus(name));
  };

  const finishWriting = () => {
    for (const flush of pendingWrites) flush();
  };

  const leave = useRef(() => {});
  useEffect(() => {
    leave.current = () => {
      finishWriting();
      const isEdit = ([name, value]: [string, unknown]) =>
        !isEqual(value, former[name as keyof EditListingFormValues]);
      onLeave(Object.fromEntries(Object.entries(form.getValues()).filter(isEdit)));
    };
  });
  useEffect(() => () => leave.current(), []);

  const save = async () => {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsSaving(true);
    dismissKeyboard();
    finishWriting();
    const sent = form.getValues();
    try {
      await form.handleSubmit(async (valid) => {
        const saved = await onSave(valid);
        if (!saved) return;
        // A photo that failed to upload stays in the form, and the next save sends it.
        if (saved.missing === 0) form.setValue('images', saved.images);
        // The sent values become the baseline, so anything typed during the save is unsaved.
        form.reset({ ...sent, images: saved.images }, { keepValues: true });
      }, showFirstError)();
    } finally {
      isLocked.current = false;
      setIsSaving(false);
    }
  };

  const cancel = () => {
    dismissKeyboard();
    onCancel();
  };

  const errorMessage =
    total > 0 && (isDirty || isSubmitted)
      ? ({ type: 'error', text: describeErrors(total) } as const)
      : undefined;

  return (
    <ScreenWrapper
      edges={[]}
      pointerEvents={isSaving ? 'none' : 'auto'}
      panelProps={{
        withSafeArea: false,
        buttonsDirection: 'vertical',
        messageProps: errorMessage ?? (slowNotice ? { text: slowNotice } : undefined),
        buttons: [
          isSaving ? (
            <ActivityIndicator key="save" color={colors.icon.primary} style={styles.spinner} />
          ) : (
            <Button key="save" variant="primary" text="Save" onPress={() => void save()} />
          ),
          <Button
            key="cancel"
            variant="secondary"
            text="Cancel"
            disabled={isSaving && !slowNotice}
            onPress={cancel}
          />,
        ],
      }}
    >
      <AboveKeyboard style={styles.fill}>
        <SectionList
          ref={list}
          initiallyOpen={LISTING_SECTION}
          contentContainerStyle={styles.list}
          dismissKeyboard={dismissKeyboard}
          sections={SECTIONS.map(({ title, render, locked }, index) => ({
            title,
            render,
            locked,
            errorsValue: sectionErrors[index],
            submitButtonTitle: index < SECTIONS.length - 1 ? 'Next' : undefined,
          }))}
        />
      </AboveKeyboard>
    </ScreenWrapper>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { padding: sizes.spacing.s16 },
  spinner: { paddingVertical: sizes.spacing.s8 },
});

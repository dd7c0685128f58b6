import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { FormProvider, useForm, type FieldErrors, type Resolver } from 'react-hook-form';
import { ActivityIndicator, Keyboard, StyleSheet } from 'react-native';

import { DeviceContext, type SellerDevice } from '../device';
import { Button } from '../kit/Button';
import { ScreenWrapper } from '../kit/ScreenWrapper';
import { SectionList, type SectionListHandle } from '../kit/SectionList';
import { ImagesFormSection } from '../photos/ImagesFormSection';
import { primaryTheme } from '../theme';
import { EnginesSection } from './EnginesSection';
import { DETAIL_FIELDS, EQUIPMENT_FIELDS } from './fields';
import { PendingWrites } from './pendingWrites';
import {
  editListingSchema,
  type EditListingFormValues,
  type EditListingImage,
  type ValidListing,
} from './schema';
import {
  BoatListingSection,
  DetailsSection,
  FeaturesEquipmentSection,
  LockedDetailsSection,
} from './sections';

const { colors, sizes } = primaryTheme;

type FieldName = keyof EditListingFormValues;

interface Section {
  title: string;
  render: () => React.ReactNode;
  /** Their errors count here; what no other section names belongs to the listing itself. */
  fields?: readonly FieldName[];
  locked?: boolean;
}

const namesOf = (rows: readonly { name: FieldName }[]) => rows.map(({ name }) => name);

const LISTING_SECTION = 1;
const SECTIONS: readonly Section[] = [
  { title: 'Locked Details', render: () => <LockedDetailsSection />, locked: true },
  { title: 'Boat Listing', render: () => <BoatListingSection /> },
  { title: 'Images', render: () => <ImagesFormSection />, fields: ['images', 'youtubeUrl'] },
  { title: 'Details', render: () => <DetailsSection />, fields: namesOf(DETAIL_FIELDS) },
  {
    title: 'Features & Equipment',
    render: () => <FeaturesEquipmentSection />,
    fields: namesOf(EQUIPMENT_FIELDS),
  },
  { title: 'Engines', render: () => <EnginesSection />, fields: ['engines'] },
];

const sectionOf = (field: string): number => {
  const index = SECTIONS.findIndex(({ fields }) => fields?.includes(field as FieldName));
  return index === -1 ? LISTING_SECTION : index;
};

const describeErrors = (count: number) =>
  count === 1 ? '1 field with error' : `${count} fields with errors`;

interface Props {
  /** Taken once: what is typed outlives a later answer of the backend. */
  values: EditListingFormValues;
  /** Gives the photos as they lie now, or nothing when the listing could not be saved. */
  onSave: (values: ValidListing) => Promise<EditListingImage[] | undefined>;
  onCancel: () => void;
  /** There is something to lose. */
  onDirtyChange: (isDirty: boolean) => void;
  device: SellerDevice;
}

/** Changes a listing, section by section. */
export const EditListingScreenBase = ({
  values,
  onSave,
  onCancel,
  onDirtyChange,
  device,
}: Props) => {
  const form = useForm<EditListingFormValues, unknown, ValidListing>({
    defaultValues: values,
    resolver: zodResolver(editListingSchema) as Resolver<
      EditListingFormValues,
      unknown,
      ValidListing
    >,
    mode: 'all',
    shouldFocusError: false,
  });
  const { errors, isDirty } = form.formState;
  const [pendingWrites] = useState(() => new Set<() => void>());
  const [isSaving, setIsSaving] = useState(false);
  const isLocked = useRef(false);
  const list = useRef<SectionListHandle>(null);
  const failing = Object.keys(errors);
  useEffect(() => onDirtyChange(isDirty), [isDirty, onDirtyChange]);

  const showFirstError = (found: FieldErrors<EditListingFormValues>) =>
    list.current?.show(Math.min(...Object.keys(found).map(sectionOf)));

  const save = async () => {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsSaving(true);
    Keyboard.dismiss();
    for (const flush of pendingWrites) flush();
    try {
      await form.handleSubmit(async (valid) => {
        const images = await onSave(valid);
        // What was saved is what the next change starts from.
        if (images) form.reset({ ...form.getValues(), images });
      }, showFirstError)();
    } finally {
      isLocked.current = false;
      setIsSaving(false);
    }
  };

  const cancel = () => {
    Keyboard.dismiss();
    onCancel();
  };

  return (
    <DeviceContext value={device}>
      <PendingWrites value={pendingWrites}>
        <FormProvider {...form}>
          <ScreenWrapper
            edges={[]}
            pointerEvents={isSaving ? 'none' : 'auto'}
            panelProps={{
              withSafeArea: false,
              buttonsDirection: 'vertical',
              messageProps:
                failing.length > 0 && (isDirty || form.formState.isSubmitted)
                  ? { type: 'error', text: describeErrors(failing.length) }
                  : undefined,
              buttons: [
                isSaving ? (
                  <ActivityIndicator
                    key="save"
                    color={colors.icon.primary}
                    style={styles.spinner}
                  />
                ) : (
                  <Button key="save" variant="primary" text="Save" onPress={() => void save()} />
                ),
                <Button
                  key="cancel"
                  variant="secondary"
                  text="Cancel"
                  disabled={isSaving}
                  onPress={cancel}
                />,
              ],
            }}
          >
            <SectionList
              ref={list}
              initiallyOpen={LISTING_SECTION}
              contentContainerStyle={styles.list}
              onSectionChange={Keyboard.dismiss}
              sections={SECTIONS.map(({ title, render, locked }, index) => ({
                title,
                render,
                locked,
                errorsValue: failing.filter((field) => sectionOf(field) === index).length,
                submitButtonTitle: index < SECTIONS.length - 1 ? 'Next' : undefined,
              }))}
            />
          </ScreenWrapper>
        </FormProvider>
      </PendingWrites>
    </DeviceContext>
  );
};

const styles = StyleSheet.create({
  list: { padding: sizes.spacing.s16 },
  spinner: { paddingVertical: sizes.spacing.s8 },
});

/*
 * Shows the description editor and passes its HTML to the form with a delay. A change is kept in a
 * ref and restarts the timer; flush then hands the waiting text to the form.
 */
import { useCallback, useEffect, useRef } from 'react';

import { Input } from '../inputs';
import { LIMIT_HELP } from './FormField';
import { usePendingWrites } from './pendingWrites';
import { descriptionCharacterLimit } from './schema';
import { useFormField } from './useFormField';

const WRITE_DELAY_MS = 150;

/** The editor holds the text; the form gets it after a pause in typing, on blur and on save. */
export const DescriptionField = () => {
  const { value, isDirty, onChange, onBlur, fieldProps } = useFormField('description');
  // Undefined means that nothing is waiting. Empty text is a real value, left when the description
  // is cleared, and must still be written.
  const latest = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Holds the newest handler, renewed after each render, so flush can keep one identity without
  // calling an outdated onChange.
  const write = useRef(onChange);
  useEffect(() => {
    write.current = onChange;
  });
  const flush = useCallback(() => {
    clearTimeout(timer.current);
    if (latest.current === undefined) return;
    write.current(latest.current);
    latest.current = undefined;
  }, []);
  usePendingWrites(flush);

  return (
    <Input.Field title="Description" helpText={LIMIT_HELP} {...fieldProps}>
      <Input.RichText
        defaultValue={value}
        value={isDirty ? undefined : value}
        maxLength={descriptionCharacterLimit}
        numberOfLines={8}
        placeholder="Describe your boat, upgrades, and standout features"
        accessibilityLabel="Description"
        onChangeHtml={({ nativeEvent }) => {
          latest.current = nativeEvent.value;
          clearTimeout(timer.current);
          // The first letter at once: newer values leave a changed text alone.
          if (isDirty) timer.current = setTimeout(flush, WRITE_DELAY_MS);
          else flush();
        }}
        onBlur={() => {
          // The waiting text goes first, so the form already has it when the blur is handled.
          flush();
          onBlur();
        }}
      />
    </Input.Field>
  );
};

import { use, useCallback, useEffect, useRef, useState } from 'react';

import { Input } from '../inputs';
import { LIMIT_HELP } from './FormField';
import { SetInUse, usePendingWrites } from './pendingWrites';
import { descriptionCharacterLimit } from './schema';
import { useFormField } from './useFormField';

const WRITE_DELAY_MS = 150;

/** The editor holds the text; the form gets it after a pause in typing, on blur and on save. */
export const DescriptionField = () => {
  const { value, onChange, onBlur, fieldProps } = useFormField('description');
  const [initialValue] = useState(value);
  const latest = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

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
  const setInUse = use(SetInUse);

  return (
    <Input.Field title="Description" helpText={LIMIT_HELP} {...fieldProps}>
      <Input.RichText
        defaultValue={initialValue}
        maxLength={descriptionCharacterLimit}
        numberOfLines={8}
        placeholder="Describe your boat, upgrades, and standout features"
        accessibilityLabel="Description"
        onChangeHtml={({ nativeEvent }) => {
          setInUse(true);
          latest.current = nativeEvent.value;
          clearTimeout(timer.current);
          timer.current = setTimeout(flush, WRITE_DELAY_MS);
        }}
        onBlur={() => {
          flush();
          onBlur();
        }}
      />
    </Input.Field>
  );
};

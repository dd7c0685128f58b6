/*
 * Gathers the inputs into one `Input` object and passes `FieldVariant` on beside it.
 */
import { EnrichedTextInput } from './EnrichedTextInput';
import { Field } from './Field';
import { SelectInput } from './SelectInput';
import { TextInput } from './TextInput';

export { FieldVariant } from './Field';

export const Input = { Field, Text: TextInput, Select: SelectInput, RichText: EnrichedTextInput };

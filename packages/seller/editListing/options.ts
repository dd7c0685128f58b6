/*
 * Holds the choices for the form's selects, each pairing a label with the value the form stores. A
 * changed `value` no longer matches listings already holding the old one, whereas a label can be
 * reworded freely.
 */
import { ALL_STATES } from '@packages/financing-client';

export const hullMaterialOptions = [
  { label: 'Aluminum', value: 'aluminum' },
  { label: 'Composite', value: 'composite' },
  { label: 'Other', value: 'other' },
  { label: 'Ferro Cement', value: 'ferro cement' },
  { label: 'Fiberglass', value: 'fiberglass' },
  { label: 'PVC', value: 'pvc' },
  { label: 'Hypalon', value: 'hypalon' },
  { label: 'Roplene', value: 'roplene' },
  { label: 'Steel', value: 'steel' },
  { label: 'Wood', value: 'wood' },
];

export const countryOptions = [{ label: 'USA', value: 'US' }];

/**
 * `Object.values` returns a new array, so sorting it in place leaves `ALL_STATES` as it was. The
 * code serves as both label and value.
 */
export const stateOptions = Object.values(ALL_STATES)
  .sort()
  .map((code) => ({ label: code, value: code }));

export const engineTypeOptions = [
  { label: 'Outboard', value: 'outboard' },
  { label: 'Inboard', value: 'inboard' },
  { label: 'Electric', value: 'electric' },
  { label: 'Other', value: 'other' },
];

export const fuelTypeOptions = [
  { label: 'Gasoline', value: 'gasoline' },
  { label: 'Diesel', value: 'diesel' },
  { label: 'Electric', value: 'electric' },
  { label: 'LPG', value: 'lpg' },
  { label: 'Other', value: 'other' },
];

import { consent as service } from './service';
import { start } from './start';

const { showNotice, showPreferences, getUserStatus, onChanged } = service;

export const consent = { start, showNotice, showPreferences, getUserStatus, onChanged };
export type * from './types';

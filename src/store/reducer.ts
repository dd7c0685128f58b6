import { combineReducers } from '@reduxjs/toolkit';

import { app } from '@/store/slices/app/reducer';
import { auth } from '@/store/slices/auth/reducer';
import { boats } from '@/store/slices/boats';
import { contact } from '@/store/slices/contact';
import { drafts } from '@/store/slices/drafts';
import { searchReducer } from '@/store/slices/search';
import { settings } from '@/store/slices/settings';

/** Client state only: what the server holds, such as the profile or the boat types, is in `src/queries/`. */
export const rootReducer = combineReducers({
  app,
  boats,
  search: searchReducer,
  contact,
  drafts,
  settings,
  auth,
});

export type RootState = ReturnType<typeof rootReducer>;

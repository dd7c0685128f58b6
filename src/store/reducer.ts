import { combineReducers } from '@reduxjs/toolkit';

import { app } from '@/shared/slices/app/reducer';
import { auth } from '@/shared/slices/auth/reducer';
import { boats } from '@/shared/slices/boats';
import { contact } from '@/shared/slices/contact';
import { drafts } from '@/shared/slices/drafts';
import { searchReducer } from '@/shared/slices/search';
import { settings } from '@/shared/slices/settings';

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

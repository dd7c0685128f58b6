import { combineReducers } from '@reduxjs/toolkit';

import { app } from '@/shared/slices/app/reducer';
import { auth } from '@/shared/slices/auth/reducer';
import { boats } from '@/shared/slices/boats/reducer';
import { browseTypes } from '@/shared/slices/browseTypes';
import { contact } from '@/shared/slices/contact';
import { profile } from '@/shared/slices/profile/reducer';
import { profileForm } from '@/shared/slices/profileForm';
import { searchReducer } from '@/shared/slices/search';
import { settings } from '@/shared/slices/settings/reducer';

export const createReducer = combineReducers({
  app,
  boats,
  types: browseTypes,
  search: searchReducer,
  contact,
  profile,
  settings,
  profileForm,
  auth,
});

export type RootState = ReturnType<typeof createReducer>;

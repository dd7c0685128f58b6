import { placeNamed } from './catalogue/places.ts';

/** Feature flags of the features that are finished but not yet released. */
export const FINISHED = {
  enableOnboardingScreen: 'true',
  enableNlpSearch: 'true',
  enableImageRecognitionSearch: 'true',
  enableNewSearchFilters: 'true',
  enableBrandAmp: 'true',
  enableNewContactForm: 'true',
  enablePostLead: 'true',
  enableFSBOInApp: 'true',
};

const { lat: latitude, lon: longitude } = placeNamed('Miami', 'FL');

/** Device values for a manual run: the position is near the sample boats, not the browser's. */
export const NEW_PHONE = {
  remoteConfig: FINISHED,
  'permissions.location': 'granted',
  position: { coords: { latitude, longitude } },
};

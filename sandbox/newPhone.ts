import { placeNamed } from './catalogue/places.ts';

/** Features that are finished and wait for their day. */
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

/** The phone of who opens the app by hand: where the sample boats are, not where the browser is. */
export const NEW_PHONE = {
  remoteConfig: FINISHED,
  'permissions.location': 'granted',
  position: { coords: { latitude, longitude } },
};

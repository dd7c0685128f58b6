import { placeNamed } from './catalogue/places.ts';

/** Features that are finished and wait for their day. */
const FINISHED = [
  'enableOnboardingScreen',
  'enableNlpSearch',
  'enableImageRecognitionSearch',
  'enableNewSearchFilters',
  'enableBrandAmp',
  'enableNewContactForm',
  'enablePostLead',
  'enableFSBOInApp',
];

const { lat: latitude, lon: longitude } = placeNamed('Miami', 'FL');

/** The phone of who opens the app by hand: where the sample boats are, not where the browser is. */
export const NEW_PHONE = {
  remoteConfig: Object.fromEntries(FINISHED.map((flag) => [flag, 'true'])),
  'permissions.location': 'granted',
  position: { coords: { latitude, longitude } },
};

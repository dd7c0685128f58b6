export { inAppBrowser } from './drawn';
export type * from './types';

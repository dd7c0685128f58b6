export { BoatDetailContent } from './BoatDetailContent';
export { PullableContentProvider } from './PullableContentProvider';

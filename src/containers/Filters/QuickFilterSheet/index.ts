export { isQuickFilter } from './quickFilters';
export { QuickFilterSheet } from './QuickFilterSheet';
export type { QuickFilterApplyPayload } from './useBottomTabOverlay';

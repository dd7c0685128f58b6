export * from './placeholders';
export * from './useSearchFieldLook';
export { SearchFieldButton } from './SearchFieldButton';

export * from './placeholders';
export * from './useSearchFieldLook';

export * from './applyPrompt';
export * from './promptQuery';
export type * from './types';
export { useNLPSubmitPrompt } from './useNLPSubmitPrompt';

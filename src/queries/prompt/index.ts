export { applyPromptAnswer } from './applyPrompt';
export { mapNLPParamsToSearchParams } from './mapPromptParams';
export { resolveNlpLocationFlags, sanitizeNlpLocation } from './promptLocation';
export * from './promptQuery';
export type * from './types';
export { useNLPSubmitPrompt } from './useNLPSubmitPrompt';

export { useLoginPanelAnimation } from './useLoginPanelAnimation';
export { useShouldDisplayLoginPanel } from './useShouldDisplayLoginPanel';

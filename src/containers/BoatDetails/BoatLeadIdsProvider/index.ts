export { BoatLeadIdsProvider } from './BoatLeadIdsProvider';
export { useBoatLeadNavigation } from './useBoatLeadNavigation';

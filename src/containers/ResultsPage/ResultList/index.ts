export { BoatResultCard, type BoatResultCardProps } from './BoatResultCard';
export { LoadingCard } from './LoadingCard';
export { SearchResultsList, type SearchResultsListProps } from './SearchResultsList';

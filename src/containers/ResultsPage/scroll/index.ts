export * from './headerHeights';
export { ResultsPageScrollProvider, useResultsPageScroll } from './ResultsPageScrollProvider';

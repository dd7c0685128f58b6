export { AnchorSection } from './AnchorSection';
export { ADVANCED_FILTER_ANCHORS, FilterAnchor, type FilterAnchorId } from './filterAnchors';
export { useAnchorScroll } from './useAnchorScroll';

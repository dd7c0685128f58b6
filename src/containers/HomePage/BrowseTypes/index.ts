export { BrowseTypes } from './BrowseTypes';

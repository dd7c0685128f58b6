export { JustifiedListItem } from './JustifiedListItem';

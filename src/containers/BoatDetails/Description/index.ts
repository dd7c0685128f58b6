export { BoatDetailSections } from './BoatDetailSections';

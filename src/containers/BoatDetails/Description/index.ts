export { BoatDetailSections } from './BoatDetailSections';
export { RichTextDescription } from './RichTextDescription';

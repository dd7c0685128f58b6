export { SectionChecklist } from './SectionChecklist';

export { linkAttribution } from './standIn';

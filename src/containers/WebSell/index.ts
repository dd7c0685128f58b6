export { WebFSBOScreen } from './WebFSBOScreen';

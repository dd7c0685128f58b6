export { OfflineModal } from './OfflineModal';

export { OptimisedModal } from './OptimisedModal';

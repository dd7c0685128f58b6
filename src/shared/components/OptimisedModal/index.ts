export { OptimisedModal } from './OptimisedModal';
export { PressShield } from './PressShield';

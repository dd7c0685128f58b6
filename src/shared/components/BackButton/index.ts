export { BackButton, HIT_SLOP } from './BackButton';

export { Expansion } from './Expansion';

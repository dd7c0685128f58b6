export { Condition } from './Condition';

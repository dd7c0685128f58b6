export { AdditionalBoats, type AdditionalBoatsProps } from './AdditionalBoats';

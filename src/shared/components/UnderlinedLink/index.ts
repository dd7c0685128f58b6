export { UnderlinedLink } from './UnderlinedLink';

export { ErrorButton } from './ErrorButton';

export { ContentContainer } from './ContentContainer';

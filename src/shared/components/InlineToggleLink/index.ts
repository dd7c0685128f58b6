export { InlineToggleLink } from './InlineToggleLink';

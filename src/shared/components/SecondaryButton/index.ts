export { CenteredDecorativeText } from './CenteredDecorativeText';
export { SecondaryButton } from './SecondaryButton';

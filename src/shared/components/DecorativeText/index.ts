export { DecorativeText, decorativeText, type DecorativeTextProps } from './DecorativeText';

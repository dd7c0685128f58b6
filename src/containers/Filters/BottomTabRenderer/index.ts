export { BottomTabRenderer } from './BottomTabRenderer';
export type { BottomTabRendererProps } from './types';

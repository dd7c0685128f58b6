export {
  getCurrentRoute,
  getDeepestActiveRoute,
  navigate,
  navigationRef,
  resetNavigationState,
} from './navigation';
export { useCanNavigateBack } from './useCanNavigateBack';
export * from './routes';
export { createTabNavigationState } from './states';

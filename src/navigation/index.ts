export {
  getCurrentRoute,
  getDeepestActiveRoute,
  navigate,
  navigationRef,
  resetNavigationState,
} from './navigation';
export { useRouteName } from './useRouteName';
export { useCanNavigateBack } from './useCanNavigateBack';
export * from './routes';
export { createTabNavigationState } from './states';

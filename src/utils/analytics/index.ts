export * from '@/constants/analytics';
export * from './events';
export * from './imageSearch';
export { connectAnalytics } from './connection';
export { mapRouteToPageName } from './trackScreenView';
export { useNavigationTracking } from './useNavigationTracking';
export { useScreenEngagementTracking } from './useScreenEngagementTracking';

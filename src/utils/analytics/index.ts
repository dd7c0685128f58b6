export * from '@/shared/constants/analytics';
export * from './events';
export * from './imageSearch';
export { generateAnalyticsTimestamp } from './timestamp';
export { connectAnalytics } from './connection';
export { mapRouteToPageName } from './pages';
export { useNavigationTracking } from './useNavigationTracking';

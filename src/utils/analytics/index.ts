export * from '@/shared/constants/analytics';
export * from './events';
export * from './imageSearch';
export { generateAnalyticsTimestamp } from './timestamp';

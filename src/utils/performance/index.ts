export { PerformanceMetricsTracker } from './PerformanceMetricsTracker';

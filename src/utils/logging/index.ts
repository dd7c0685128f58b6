export { customTransport, LOG_EVENTS, LOGGER, loggers } from './logger';
export type { Logger, LogEntry } from './logger';

export * from './imageSearch';

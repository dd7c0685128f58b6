export * from './navigation';
export * from './pages';

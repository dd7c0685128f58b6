export * from './actions';
export { auth, initialAuth, type AuthSliceState } from './reducer';

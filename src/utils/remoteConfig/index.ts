export * from './featureFlags';
export { RemoteConfigProvider, useRemoteConfigContext } from './RemoteConfigProvider';

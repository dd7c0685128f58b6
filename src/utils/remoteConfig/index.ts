export * from './featureFlags';
export { defaultAppParameters, defaultParameterKeys, locale } from './keys';
export { RemoteConfigProvider, useRemoteConfigContext } from './RemoteConfigProvider';

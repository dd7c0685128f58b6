import type { StandInTools } from './types';

/** On a device, stand-ins record nothing: only tests and the browser run read the records. */
export const recorded: StandInTools['recorded'] = (_service, operations) => operations;
export const note: StandInTools['note'] = () => {};
export const testValue: StandInTools['testValue'] = (_name, fallback) => fallback;
export const onTestEvent: StandInTools['onTestEvent'] = () => () => {};

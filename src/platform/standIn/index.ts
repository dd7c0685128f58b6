import type { StandInTools } from './types';

/** On a device a stand-in only keeps quiet: nobody reads records there. */
export const recorded: StandInTools['recorded'] = (_service, operations) => operations;
export const note: StandInTools['note'] = () => {};
export const testValue: StandInTools['testValue'] = (_name, fallback) => fallback;
export const onTestEvent: StandInTools['onTestEvent'] = () => () => {};

export { Pill, type PillProps } from './Pill';
export { PillBar } from './PillBar';

export { Input, type InputProps } from './Input';
export { inputStyles } from './inputStyles';

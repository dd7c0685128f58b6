export { SingleValueSlider } from './SingleValueSlider';
export { SliderSelector, type SliderSelectorProps } from './SliderSelector';
export type { SliderRange } from './sliderState';
export type { InputMask } from './SliderTextInput';
export { useAfterTyping } from './typing';

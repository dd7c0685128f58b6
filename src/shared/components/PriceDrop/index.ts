export { FONT_TYPE, PriceDrop } from './PriceDrop';
export { PriceDropNew } from './PriceDropNew';

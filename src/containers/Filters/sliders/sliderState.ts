/** A range as its two bounds' texts; "" is an open side. */
export type SliderRange = { low: string; high: string };

export type SliderState = { low: number; high: number; lowText: string; highText: string };

export type SliderSource = { lowValue: string; highValue: string; min: number; max: number };

export type SliderAction =
  | ({ type: 'SYNC_FROM_PROPS' } & SliderSource)
  | { type: 'SET_LOW_TEXT' | 'SET_HIGH_TEXT'; text: string }
  | { type: 'SET_SLIDER_VALUES'; low: number; high: number }
  | ({ type: 'SET_ALL' } & SliderPlacement);

/** Where the thumbs come to rest; a text that is left out stays as it is. */
export type SliderPlacement = Pick<SliderState, 'low' | 'high'> &
  Partial<Pick<SliderState, 'lowText' | 'highText'>>;

/** "0" is an open side as well. */
export const normalizeRangeValue = (value: string): string => (value === '0' ? '' : value);

const limit = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

export const computeSyncState = ({ lowValue, highValue, min, max }: SliderSource): SliderState => {
  const low = lowValue === '' ? min : Number(lowValue);
  const high = highValue === '' ? max : Number(highValue);
  return {
    low: limit(low, min, max),
    high: limit(high, min, max),
    lowText: low === min ? '' : lowValue,
    highText: high === max ? '' : highValue,
  };
};

/** Decimals that are still being typed stay. */
const keepTyped = (typed: string, given: string): string =>
  given !== '' && typed.startsWith(`${given}.`) ? typed : given;

export const sliderReducer = (state: SliderState, action: SliderAction): SliderState => {
  switch (action.type) {
    case 'SYNC_FROM_PROPS': {
      const synced = computeSyncState(action);
      return {
        ...synced,
        lowText: keepTyped(state.lowText, synced.lowText),
        highText: keepTyped(state.highText, synced.highText),
      };
    }
    case 'SET_LOW_TEXT':
      return { ...state, lowText: action.text };
    case 'SET_HIGH_TEXT':
      return { ...state, highText: action.text };
    case 'SET_SLIDER_VALUES':
    case 'SET_ALL': {
      const { type: _type, ...changes } = action;
      return { ...state, ...changes };
    }
    default:
      return state;
  }
};

type Placement = {
  /** The bounds that the user chose. */
  low: number;
  high: number;
  /** The bounds that the slider was given. */
  source: SliderSource;
  stepSize: number;
  isSingle: boolean;
};

/** Puts chosen bounds in order. A bound from outside that lies beyond the track stays as given. */
export const placeRange = ({
  low,
  high,
  source: { lowValue, highValue, min, max },
  stepSize,
  isSingle,
}: Placement): { placement: SliderPlacement; report: SliderRange } => {
  const givenLow = Number(lowValue) || 0;
  const givenHigh = Number(highValue) || max;
  const isHighBeyond = givenHigh > max && high === givenHigh;
  const isLowBeyond = givenLow > max && low === givenLow;
  const placement: SliderPlacement = { low, high };

  if (high === min) {
    placement.high = min + stepSize;
    placement.highText = String(placement.high);
  }
  if (!isSingle && low >= max) {
    const wasThere = low === givenLow;
    placement.low = wasThere ? max : max - stepSize;
    if (!wasThere) placement.lowText = String(placement.low);
  }
  if (placement.high >= max) {
    if (!isHighBeyond) placement.highText = '';
    placement.high = max;
  }
  if (placement.low === 0) placement.lowText = '';

  const lowText = placement.low === 0 ? '' : String(placement.low);
  const highText = placement.high === max ? '' : String(placement.high);
  return {
    placement,
    report: {
      low: isLowBeyond ? lowValue : lowText,
      high: isHighBeyond ? highValue : highText,
    },
  };
};

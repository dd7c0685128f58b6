/*
 * Holds the state behind a slider with text boxes and turns drags and typed texts into one
 * reported range. Bounds come in as texts, are copied into a reducer, and are copied again
 * whenever the props change. Dragging and typing change only that local state; the end of a drag,
 * the end of editing or a pause in typing goes through handleValueChange, which places the bounds
 * and calls onChange if the range differs from the props. The summary is read from the texts, not
 * from the thumbs.
 */
import { useCallback, useReducer, useState } from 'react';

import {
  computeSyncState,
  normalizeRangeValue,
  placeRange,
  sliderReducer,
  type SliderRange,
} from './sliderState';

export const SLIDER_TEXT = { ANY: 'Any', NO_MIN: 'No min.', NO_MAX: 'no max.' } as const;

export interface SliderOptions {
  min: number;
  max: number;
  numberSteps: number;
  /** The current bounds; "" and "0" are open sides. */
  lowValue?: string;
  highValue?: string;
  onChange: (range: SliderRange) => void;
  /** One thumb, which sets the low value. */
  rangeDisabled?: boolean;
  unit?: string;
  /** Writes the values of the summary. */
  formatLabel?: (value: number, unit: string) => string;
  /** The low value that means "any". */
  anyValueThreshold?: number;
  /** A bound can lie between two whole numbers. */
  hasDecimals?: boolean;
  /** Keeps the page still while a thumb is dragged. */
  setLockedScroll?: (locked: boolean) => void;
}

export const useSliderSelector = ({
  min,
  max,
  numberSteps,
  lowValue: givenLow = '',
  highValue: givenHigh = '',
  onChange,
  rangeDisabled = false,
  unit = '',
  formatLabel,
  anyValueThreshold = 0,
  hasDecimals = false,
  setLockedScroll,
}: SliderOptions) => {
  // Normalised before any comparison, so a parent that switches between "0" and "" causes neither
  // a sync nor a report.
  const lowValue = normalizeRangeValue(givenLow);
  const highValue = normalizeRangeValue(givenHigh);
  // With min 0, max 40 and 20 steps this is 2. Because of the rounding down, numberSteps must not
  // exceed max - min, or the step is 0.
  const stepSize = Math.floor((max - min) / numberSteps);

  const source = { lowValue, highValue, min, max };
  const [synced, setSynced] = useState(source);
  const [state, dispatch] = useReducer(sliderReducer, source, computeSyncState);
  // Compared field by field, because source is a new object on each render.
  if (
    synced.lowValue !== lowValue ||
    synced.highValue !== highValue ||
    synced.min !== min ||
    synced.max !== max
  ) {
    // Set during render, so React renders again with the synced state before it shows the old one.
    // Storing the source makes the condition false on that next pass; without it the renders would
    // not end.
    setSynced(source);
    dispatch({ type: 'SYNC_FROM_PROPS', ...source });
  }

  const { low, high, lowText, highText } = state;
  const readBound = (text: string, open: number) => {
    // Reads the leading number: "12 ft" gives 12, and "7.9" gives 7 unless decimals are on. An
    // empty text has no number and gives the open bound.
    const bound = Number.parseFloat(text);
    if (Number.isNaN(bound)) return open;
    return hasDecimals ? bound : Math.floor(bound);
  };
  const typedLow = readBound(lowText, min);
  const typedHigh = readBound(highText, max);

  const getFormat = (value: number, forSummary = false) =>
    forSummary && formatLabel ? formatLabel(value, unit) : `${value} ${unit}`.trim();

  const summary = () => {
    // An open low side is recognised by the threshold, not by min. With both at 0 and max 40, the
    // texts "4" and "" read "4 to no max.".
    const isAnyLow = typedLow === anyValueThreshold;
    const isAnyHigh = typedHigh === max;
    if (isAnyLow && isAnyHigh) return SLIDER_TEXT.ANY;
    if (typedLow === typedHigh) return getFormat(typedLow, true);
    const from = isAnyLow ? SLIDER_TEXT.NO_MIN : getFormat(typedLow, true);
    if (rangeDisabled) return from;
    return `${from} to ${isAnyHigh ? SLIDER_TEXT.NO_MAX : getFormat(typedHigh, true)}`;
  };

  const handleValueChange = (newLow: number, newHigh: number) => {
    setLockedScroll?.(false);
    const { placement, report } = placeRange({
      low: newLow,
      high: newHigh,
      source,
      stepSize,
      isSingle: rangeDisabled,
    });
    // Comes after the text that an end of editing dispatches, so an open side ends up empty: a
    // typed "0" is first written back as "0" and then cleared here.
    dispatch({ type: 'SET_ALL', ...placement });
    if (report.low !== lowValue || report.high !== highValue) onChange(report);
  };

  return {
    low,
    high,
    lowText,
    highText,
    stepSize,
    subtitleText: summary(),
    getFormat,
    setLowText: useCallback((text: string) => dispatch({ type: 'SET_LOW_TEXT', text }), []),
    setHighText: useCallback((text: string) => dispatch({ type: 'SET_HIGH_TEXT', text }), []),
    // The bound just edited wins: a low of 20 against a high of 12 lifts the high to 20. The box
    // is rewritten with the number that was read.
    handleEndEditingLow: () => {
      if (lowText !== '') dispatch({ type: 'SET_LOW_TEXT', text: String(typedLow) });
      handleValueChange(typedLow, Math.max(typedLow, typedHigh));
    },
    // Mirrors the low side: a high of 12 against a low of 20 pulls the low down to 12.
    handleEndEditingHigh: () => {
      if (highText !== '') dispatch({ type: 'SET_HIGH_TEXT', text: String(typedHigh) });
      handleValueChange(Math.min(typedLow, typedHigh), typedHigh);
    },
    /** Applies the typed bounds, unless low exceeds high: the user may not have finished typing. */
    handleTypingPaused: () => {
      // With a low of 4, the "1" on the way to "15" is not applied.
      if (typedLow <= typedHigh) handleValueChange(typedLow, typedHigh);
    },
    // The lock is released in handleValueChange, so a touch has to end with that call.
    handleTouchStart: () => setLockedScroll?.(true),
    // Moves the thumbs without reporting, so onChange does not run for each step of a drag.
    handleSliderValueChange: (newLow: number, newHigh: number) =>
      dispatch({ type: 'SET_SLIDER_VALUES', low: newLow, high: newHigh }),
    handleValueChange,
  };
};

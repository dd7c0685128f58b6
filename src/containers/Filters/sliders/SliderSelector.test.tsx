/*
 * Renders the slider under fake timers and compares the summary, the boxes and the thumbs with
 * what `onChange` gets. `Length` holds the range in state, so a reported choice comes back as
 * props. `type` enters a text and leaves the box, which finishes the choice at once, while the
 * tests of pauses move the clock instead.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SingleValueSlider, SliderSelector, type SliderSelectorProps } from './SliderSelector';
import type { SliderRange } from './sliderState';

/**
 * 0 and 101 are the open ends of this track: a thumb there stands for no bound.
 */
const LENGTH = { name: 'length', min: 0, max: 101, numberSteps: 100, unit: 'ft' };
const onChange = jest.fn();
const setLockedScroll = jest.fn();

/** A caller that passes back what the slider reports. */
const Length = ({ low, high }: SliderRange) => {
  const [range, setRange] = useState({ low, high });
  return (
    <SliderSelector
      {...LENGTH}
      lowValue={range.low}
      highValue={range.high}
      setLockedScroll={setLockedScroll}
      onChange={(chosen) => {
        onChange(chosen);
        setRange(chosen);
      }}
    />
  );
};

const inRoot = { wrapper: GestureHandlerRootView };
const renderLength = (low: string, high: string) =>
  render(<Length low={low} high={high} />, inRoot);
const summary = () => screen.getByTestId('length_slider_subtitle');
const box = (side: 'low' | 'high') => screen.getByTestId(`length_input_${side}`);
/**
 * Low first, then high, in the order in which they are drawn.
 */
const thumbs = () =>
  screen.getAllByTestId('length_thumb').map((thumb) => thumb.props.accessibilityValue.now);
const type = async (side: 'low' | 'high', text: string) => {
  await fireEvent.changeText(box(side), text);
  await fireEvent(box(side), 'blur');
};

beforeEach(() => {
  jest.useFakeTimers();
  // The mocks are shared by the tests, so earlier calls would otherwise count in later ones.
  jest.clearAllMocks();
});

// Zero counts as open, like an empty bound. 150 lies beyond the track: the text keeps it while the
// thumb rests at 101.
test.each([
  ['', '', 'Any', [0, 101]],
  ['0', '0', 'Any', [0, 101]],
  ['20', '', '20 ft to no max.', [20, 101]],
  ['', '30', 'No min. to 30 ft', [0, 30]],
  ['20', '20', '20 ft', [20, 20]],
  ['20', '150', '20 ft to 150 ft', [20, 101]],
])('a range from "%s" to "%s" reads "%s"', async (low, high, text, at) => {
  await renderLength(low, high);
  expect(summary()).toHaveTextContent(text);
  expect(thumbs()).toEqual(at);
  // Longer than the typing pause of 500 ms, so a late report would show.
  await act(() => jest.advanceTimersByTime(1000));
  expect(onChange).not.toHaveBeenCalled();
});

// Each case starts from 10 to 50. A bound typed past the other takes it along: low 80 gives 80 to
// 80, and high 5 gives 5 to 5. At the ends a step is left for the range, so low 150 becomes 100
// with an open high side, and high 0 becomes 1 with an open low side.
test.each([
  ['low', '2a5', { low: '25', high: '50' }],
  ['low', '0', { low: '', high: '50' }],
  ['low', '', { low: '', high: '50' }],
  ['low', '80', { low: '80', high: '80' }],
  ['low', '150', { low: '100', high: '' }],
  ['high', '500', { low: '10', high: '' }],
  ['high', '5', { low: '5', high: '5' }],
  ['high', '0', { low: '', high: '1' }],
] as const)('typing into the %s box: "%s"', async (side, text, range) => {
  await renderLength('10', '50');
  await type(side, text);
  expect(onChange).toHaveBeenLastCalledWith(range);
  expect([box('low').props.value, box('high').props.value]).toEqual([range.low, range.high]);
});

test('a pause in typing counts as a choice, unless the bounds are crossed for now', async () => {
  await renderLength('40', '50');
  // This may be the start of 60, but 6 is below the low bound of 40, so the pause reports nothing.
  await fireEvent.changeText(box('high'), '6');
  await act(() => jest.advanceTimersByTime(500));
  expect(onChange).not.toHaveBeenCalled();
  await fireEvent.changeText(box('high'), '60');
  await act(() => jest.advanceTimersByTime(499));
  expect(onChange).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1));
  expect(onChange.mock.calls).toEqual([[{ low: '40', high: '60' }]]);
  // A pause on an empty box reports nothing, so the single earlier call remains.
  await fireEvent.changeText(box('high'), '');
  await act(() => jest.advanceTimersByTime(1000));
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('decimals count where a bound can have them, and never turn into more digits', async () => {
  const typeSlowly = async (text: string) => {
    for (const letter of text) {
      await fireEvent.changeText(box('low'), `${box('low').props.value}${letter}`);
      // Longer than the pause, so the slider handles each partial text, such as "8.", before the
      // next letter.
      await act(() => jest.advanceTimersByTime(600));
    }
    await fireEvent(box('low'), 'blur');
  };
  const Bounds = (props: Pick<SliderSelectorProps, 'hasDecimals' | 'mask'>) => {
    const [range, setRange] = useState({ low: '', high: '' });
    return (
      <SliderSelector
        {...LENGTH}
        {...props}
        lowValue={range.low}
        highValue={range.high}
        onChange={setRange}
      />
    );
  };
  const { rerender } = await render(<Bounds key="beam" hasDecimals />, inRoot);
  await typeSlowly('8.5');
  expect(box('low')).toHaveDisplayValue('8.5');
  expect(summary()).toHaveTextContent('8.5 ft to no max.');

  const mask = (digits: string) => (digits ? `$${digits}` : '');
  // The new key mounts a fresh `Bounds`, so the beam's range does not carry over.
  await rerender(<Bounds key="price" mask={mask} />);
  await typeSlowly('12.50');
  // Without decimals the part after the point is dropped; joined on, it would read $1250.
  expect(box('low')).toHaveDisplayValue('$12');
});

test('a bound beyond the track stays until a thumb is moved', async () => {
  await renderLength('10', '150');
  await fireEvent(box('high'), 'blur');
  expect(onChange).not.toHaveBeenCalled();
  await type('low', '12');
  expect(onChange).toHaveBeenLastCalledWith({ low: '12', high: '150' });
  expect(box('high')).toHaveDisplayValue('150');

  const [low] = screen.getAllByTestId('length_thumb');
  await fireEvent(low!, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  // The track reports its own pair, in which the high thumb stands at 101, the open end, so the
  // 150 is gone.
  expect(onChange).toHaveBeenLastCalledWith({ low: '13', high: '' });
  expect(setLockedScroll).toHaveBeenLastCalledWith(false);
});

test('one thumb may rest at the end, and always leaves the high side open', async () => {
  await render(
    <SingleValueSlider
      name="distance"
      min={5}
      max={1000}
      numberSteps={95}
      unit="Miles"
      value="995"
      onChange={onChange}
    />,
    inRoot,
  );
  expect(screen.queryByPlaceholderText('min.')).toBeNull();
  expect(screen.getByTestId('distance_slider_subtitle')).toHaveTextContent('995 Miles');
  expect(screen.getByLabelText('distance')).toHaveAccessibilityValue({ text: '995 Miles' });
  await fireEvent(screen.getByTestId('distance_thumb'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  // The step from 995 is cut off at 1000, which for one thumb is a real value and not an open end.
  expect(onChange).toHaveBeenLastCalledWith({ low: '1000', high: '' });
});

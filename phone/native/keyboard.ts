/** The field that has the focus, and the keyboard that comes and goes with it. */
import { answers, tell } from './answers.ts';
import { look } from './eyes.ts';
import { host } from './host.ts';
import { device } from './start.ts';
import { type Family, commands, families, onChange, send } from './views.ts';

const HEIGHT = 320;
let field: Family | undefined;

/**
 * An unchanged height sends nothing, so focusing twice does not show the keyboard twice. The new
 * height is stored before the events, so a listener that asks for it already gets the new one.
 */
const move = (height: number) => {
  if (device.screen.keyboard === height) return;
  device.screen.keyboard = height;
  const detail = {
    height,
    progress: height ? 1 : 0,
    duration: 250,
    target: -1,
    timestamp: host.now(),
    type: 'default',
    appearance: 'light',
  };
  const event = height ? 'Show' : 'Hide';
  tell(`KeyboardController::keyboardWill${event}`, detail);
  for (const family of families.values()) {
    if (family.type !== 'KeyboardControllerView') continue;
    for (const moved of ['topKeyboardMoveStart', 'topKeyboardMove', 'topKeyboardMoveEnd'])
      send(family, moved, detail);
  }
  tell(`KeyboardController::keyboardDid${event}`, detail);
};
export const keyboardHeight = () => device.screen.keyboard;
/** The field keeps the focus. */
export const lower = () => move(0);

const tellField = (family: Family, what: 'Focus' | 'Blur') =>
  send(family, family.type === 'EnrichedTextInputView' ? `topInput${what}` : `top${what}`);

/**
 * A family that doesn't have the focus is ignored, so a late blur of a former field can't lower
 * the keyboard under the current one.
 */
export const blur = (family = field) => {
  if (!family || family !== field) return;
  field = undefined;
  tellField(family, 'Blur');
  lower();
};
/**
 * Moving from one field to another sends Blur and then Focus while the keyboard stays up. Focusing
 * the same field after lower() only raises the keyboard again.
 */
export const focus = (family: Family) => {
  if (family !== field) {
    if (field) tellField(field, 'Blur');
    field = family;
    tellField(family, 'Focus');
  }
  move(HEIGHT);
};

Object.assign(commands, { focus, blur });
// The wrapper drops any arguments, which blur would otherwise take for a family.
Object.assign(answers.KeyboardController!, { dismiss: () => blur() });
/** A field that goes, or disappears under another page, takes the keyboard with it. */
onChange(() => {
  // Here the field is forgotten without a Blur event, as it is no longer on the screen.
  if (!field || look().some(({ family }) => family === field)) return;
  field = undefined;
  lower();
});

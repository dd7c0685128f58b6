/** Sends a finger's movements to Gesture Handler. */
import { answers } from './answers.ts';
import { type Seen, look } from './eyes.ts';
import { send } from './views.ts';

/** Each handler's `activateAfterLongPress`, in milliseconds. */
const delays = new Map<number, number>();
/**
 * A config without activateAfterLongPress stores 0, so an update that leaves it out also wipes a
 * delay set earlier.
 */
const configure = (handler: number, { activateAfterLongPress = 0 }) =>
  void delays.set(handler, activateAfterLongPress);
Object.assign(answers.RNGestureHandlerModule!, {
  setGestureHandlerConfig: configure,
  updateGestureHandlerConfig: configure,
});

const [BEGAN, ACTIVE, END] = [2, 4, 5];
const DETAILS = {
  focalX: 100,
  focalY: 100,
  velocity: 1,
  rotation: 0,
  anchorX: 0,
  anchorY: 0,
  numberOfPointers: 1,
  pointerInside: true,
  pointerType: 0,
};

/** Plays a drag on every handler that `isMeant` selects; returns whether there was any. */
export const gesture = (
  dx: number,
  dy: number,
  isMeant: (place: Seen, delay: number) => boolean,
) => {
  // The finger's data once the given part of the drag, from 0 to 1, is done. With dx = 90, part
  // 0.3 gives x = 127 and translationX = 27, while changeX is 30 at any part. The scale grows from
  // 1 to 2 whatever dx and dy are.
  const at = (part: number) => ({
    ...DETAILS,
    x: 100 + dx * part,
    y: 100 + dy * part,
    absoluteX: 100 + dx * part,
    absoluteY: 300 + dy * part,
    translationX: dx * part,
    translationY: dy * part,
    velocityX: dx,
    velocityY: dy,
    changeX: dx / 3,
    changeY: dy / 3,
    scale: 1 + part,
  });
  // The handlers are all chosen before the first event goes out, so what the app does in response
  // can't alter the selection. A handler that was never configured counts as having no delay.
  const meant = look().flatMap((place) => {
    const isDetector = place.family.type === 'RNGestureHandlerDetector';
    const handlers = isDetector ? ((place.props.handlerTags ?? []) as number[]) : [];
    return handlers
      .filter((handler) => isMeant(place, delays.get(handler) ?? 0))
      .map((handlerTag) => ({ family: place.family, handlerTag }));
  });
  for (const { family, handlerTag } of meant) {
    const change = (oldState: number, state: number, part: number) => {
      const detail = { handlerTag, state, oldState, handlerData: at(part) };
      send(family, 'topGestureHandlerReanimatedStateChange', detail);
    };
    // The order matters: a handler begins, becomes active, moves and then ends. The last move and
    // the end both carry part 1, so the drag finishes at exactly dx and dy.
    change(0, BEGAN, 0);
    change(BEGAN, ACTIVE, 0.1);
    for (const part of [0.3, 0.6, 1]) {
      const detail = { handlerTag, state: ACTIVE, handlerData: at(part) };
      send(family, 'topGestureHandlerReanimatedEvent', detail);
    }
    change(ACTIVE, END, 1);
  }
  return meant.length > 0;
};

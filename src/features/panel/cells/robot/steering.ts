import { tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';

/** As the robot numbers them. */
const directions = { forward: 0, left: 1, right: 2 };
export type Direction = keyof typeof directions;

/** In ms. */
const aMoment = 300;
const pace = 1000;

type Timer = ReturnType<typeof setTimeout>;

/**
 * Turns what a finger does into steps of the robot, which stops by itself after each: one for the last of quick taps,
 * and one after the other while a direction is held. `show` hears what is pressed.
 */
export function createSteering(show: (direction?: Direction) => void) {
  let tap: Timer | undefined;
  let hold: Timer | undefined;
  let fade: Timer | undefined;
  let last: Direction;
  let isUnderWay = false;

  async function step(direction: Direction) {
    isUnderWay = true;
    // A command, and no state: the same one twice is two steps.
    await deviceCalls.write('remote', directions[direction]).catch(tellFailure);
    isUnderWay = false;
  }

  return {
    press(direction: Direction) {
      clearTimeout(fade);
      show(direction);
    },
    tap(direction: Direction) {
      last = direction;
      tap ??= setTimeout(() => {
        tap = undefined;
        step(last);
      }, aMoment);
    },
    hold(direction: Direction) {
      clearInterval(hold);
      hold = setInterval(() => {
        // On a slow network steps would pile up, and the robot would go on after the finger has let go.
        if (!isUnderWay) step(direction);
      }, pace);
    },
    release() {
      clearInterval(hold);
      fade = setTimeout(show, aMoment);
    },
    stop() {
      for (const timer of [tap, hold, fade]) clearTimeout(timer);
      tap = undefined;
      show();
    },
  };
}

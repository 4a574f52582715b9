import { garageDoor } from './garageDoor';
import { panTiltCamera } from './panTiltCamera';
import type { Product } from './product';
import { readingLamp } from './readingLamp';
import { robotVacuum } from './robotVacuum';
import { router } from './router';
import { sampler } from './sampler';

/** Every smart product, by the id of its configuration. */
export const products: Record<string, Product | undefined> = {
  'garage-door': garageDoor,
  'lamp-panel': readingLamp,
  'pan-tilt-camera': panTiltCamera,
  'robot-vacuum': robotVacuum,
  router,
  sampler,
};

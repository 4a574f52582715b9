import type { DeviceLook } from '../look';
import { shareLook } from './shareLook';

export const homesLook: DeviceLook = { ...shareLook, backTestID: 'navigate_left' };

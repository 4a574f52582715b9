/*
 * Takes over shareLook, its very dialog object included, and replaces backTestID alone.
 */
import type { DeviceLook } from '../../core/ui/look';
import { shareLook } from './shareLook';

export const homesLook: DeviceLook = { ...shareLook, backTestID: 'navigate_left' };

/*
 * Reads the look from the shell's record anew at every call; sameInMainland in a look switches the
 * mainland shapes off.
 */
import { type DeviceRecord, record } from '../core/shell/record';

export const deviceLook = () => record<DeviceRecord>().look;

export const hasMainlandShapes = () => Boolean(record().mainland && !deviceLook().sameInMainland);

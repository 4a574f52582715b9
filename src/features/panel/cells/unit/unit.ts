import { host } from '../../../../core/bridge/operations';
import { storage } from '../../../../core/phone/storage';
import { launchedDevice } from '../../panel';
import { valuesStore } from '../../values';

/** In which areas are told, each with the key of its name. */
export const units = { squareMeter: 'square_meter', squareFeet: 'square_feet' } as const;

export type Unit = keyof typeof units;

/** Under which the phone keeps it, for all devices, and the panel knows it. */
export const unitKey = 'measureUnit';

const know = (unit: string) => valuesStore.dispatch.values.take({ [unitKey]: unit });

export const readUnit = async () => know((await storage.get<string>(unitKey)) ?? 'squareMeter');

export async function setUnit(unit: Unit) {
  await storage.save(unitKey, unit);
  know(unit);
  host.changeMeasureUnit({ ...launchedDevice(), measureUnit: unit }).catch(() => undefined);
}

import { host } from '../../../core/bridge/operations';
import { model, storeOf } from '../../../core/shell/store';
import { hasId, type Id } from '../records';

/** The homes that were given a new place: the host looks for their weather once the user leaves. */
const family = model({
  state: { newPlaces: [] as Id[] },
  reducers: {
    placed: ({ newPlaces }, familyId: Id) => ({ newPlaces: [...new Set([...newPlaces, familyId])] }),
    gone: ({ newPlaces }, familyId: Id) => ({ newPlaces: newPlaces.filter((id) => !hasId([familyId], id)) }),
  },
});

export const { dispatch, getState } = storeOf({ family });

export function leaveHomes() {
  const { newPlaces } = getState().family;
  if (newPlaces.length > 0) {
    host.refreshFamilyWeather({ familyIds: newPlaces.join() }).catch(() => undefined);
    dispatch.family.update({ newPlaces: [] });
  }
  return host.exitApp();
}

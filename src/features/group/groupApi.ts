import { Post } from '../../core/cloud/devicePost';
import { askedAhead } from '../../core/screen/askedAhead';

/** The properties of a group's lamps, by their number. */
export type Light = Readonly<Record<string, number>>;

export interface LampGroup {
  name: string;
  /** What the group's lamps can be told, and by which properties. */
  properties?: GroupControl[];
}

export interface GroupControl {
  crossControlIdentifier: string;
  properties?: { property: string | number; value?: string | number }[];
}

export const groupApi = {
  getGroup: askedAhead(() =>
    Post<LampGroup>('v1/iot.smart.getGroupControlDetailProperties', {}, { networkToast: false }),
  ),
  setProperties: (properties: Light) => Post('v1/iot.smart.SetProperties', { properties }),
};

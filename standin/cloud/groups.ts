/*
 * Shows the controls of a lamp group with their values, and sets the properties behind them. Both
 * calls go through `groupOf`, which wants a known device of the catalog GROUP and the flag 1. New
 * values are checked here but written by the world's `devices`, not into the cloud's state
 * directly. `lightOf` puts the same properties into words.
 */
import type { Device } from '../deviceList';
import { deviceOf } from './devices';
import type { CloudCalls, CloudState } from './family';
import { refuse } from './refuse';

type GroupQuestion = { deviceId: string; groupControlFlg?: number };

const refused = { parameters: 10003, offline: 13002 };

/** What the lamps take, by property: the lowest and the highest value. */
const ranges: Record<string, readonly [number, number] | undefined> = {
  1001: [0, 1],
  1002: [1, 100],
  1003: [2700, 6500],
  1004: [0, 360],
  1005: [0, 100],
  1010: [0, 1],
};

/** Every control of a group, with the properties that it drives; the app does not know all of them yet. */
const controls = {
  'switch-e41865': [1001],
  'brightSlide-7fe8e0': [1002],
  'sceneWheel-5b0c11': [1020],
  'colorWheel-06ec51': [1004, 1005],
  'temperatureSlide-4e3a2a': [1003],
};

export const calls: CloudCalls = {
  'iot.smart.getGroupControlDetailProperties': (question: GroupQuestion, state) => {
    // A property that the group has no value for is still listed, with an undefined `value`; a 0
    // becomes '0'.
    const { name, properties = {} } = groupOf(question, state);
    return {
      name,
      properties: Object.entries(controls).map(([crossControlIdentifier, driven]) => ({
        crossControlIdentifier,
        properties: driven.map((property) => ({
          property: String(property),
          value: properties[property]?.toString(),
        })),
      })),
    };
  },

  'iot.smart.SetProperties': (
    { properties, ...question }: GroupQuestion & { properties: Record<string, number> },
    state,
    { devices },
  ) => {
    const { deviceId, status } = groupOf(question, state);
    if (status === 'offline') refuse(refused.offline, { desc: 'No lamp of the group can be reached.' });
    // Everything is checked before the write, so that one bad value changes nothing: { 1001: 1,
    // 1002: 0 } is refused for 1002, which starts at 1, and 1001 stays as it was. A property
    // without a range is refused too.
    for (const [property, value] of Object.entries(properties)) {
      const [lowest, highest] = ranges[property] ?? refuse(refused.parameters);
      // Asked this way round, NaN and undefined are refused as well, since each comparison with
      // them is false.
      if (!(value >= lowest && value <= highest)) refuse(refused.parameters);
    }
    devices.write(deviceId, properties);
  },
};

function groupOf({ deviceId, groupControlFlg }: GroupQuestion, state: CloudState) {
  const device = deviceOf(deviceId, state);
  return groupControlFlg === 1 && isGroup(device) ? device : refuse(refused.parameters);
}

const isGroup = ({ catalog }: Device) => catalog === 'GROUP';

/** What the lamps of a group look like to somebody in the room. */
export function lightOf(device?: Device) {
  if (!device || !isGroup(device)) return undefined;
  const { properties = {} } = device;
  // A missing value counts as dark too.
  if (properties[1001] !== 1) return 'dark';
  // At 1, property 1010 picks the colour, otherwise the temperature is told: { 1001: 1, 1002: 40,
  // 1003: 2700 } reads "2700 K, 40 % bright".
  const light =
    properties[1010] === 1 ? `colour ${properties[1004]}°, ${properties[1005]} %` : `${properties[1003]} K`;
  return `${light}, ${properties[1002]} % bright`;
}

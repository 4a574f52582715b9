import type { PlainText } from '../../../service/texts';

export interface AiType {
  /** What the cloud of protection calls it. */
  name: string;
  /** The other cloud's name. */
  alias?: string;
  text: PlainText;
  /** The number of its events. */
  event: string;
  picture: 'human' | 'pet' | 'car' | 'package';
  /** Stands for it in charts. */
  color: string;
}

/** What the AI finds in a picture, in the order in which it is shown. */
export const aiTypes: AiType[] = [
  { name: 'human', alias: 'person', text: 'switch.human', event: '2001', picture: 'human', color: '#638cff' },
  { name: 'pet', text: 'switch.pet', event: '2002', picture: 'pet', color: '#13c69a' },
  { name: 'vehicle', text: 'switch.vehicle', event: '2004', picture: 'car', color: '#ffac58' },
  {
    name: 'parcel',
    alias: 'package',
    text: 'switch.parcel',
    event: '2003',
    picture: 'package',
    color: '#5ebfca',
  },
];

export interface AiSwitch {
  /** In the words of the cloud that told it. */
  name: string;
  on: boolean;
}

export type KnownSwitch = AiSwitch & { type: AiType };

/** Those switches that the app knows, in the order of their types. */
export const knownSwitches = (switches: readonly AiSwitch[] = []): KnownSwitch[] =>
  aiTypes.flatMap((type) => {
    const found = switches.find(({ name }) => name === type.name || name === type.alias);
    return found ? [{ type, ...found }] : [];
  });

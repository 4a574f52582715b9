import type { PlainText } from '../../../service/texts';

export interface AiType {
  /** What the cloud of protection calls it. */
  name: string;
  /** The other cloud's name. */
  alias?: string;
  text: PlainText;
  /** The number of its events. */
  event: string;
  /** Its picture, which shows whether it is on. */
  picture: (on: boolean) => string;
}

const type = (name: string, text: PlainText, event: string, file: string, alias?: string): AiType => ({
  name,
  alias,
  text,
  event,
  picture: (on) => `ai_icon_${file}detection_${on ? 's' : 'n'}.png`,
});

/** What the AI finds in a picture, in the order in which it is shown. */
export const aiTypes = [
  type('human', 'switch.human', '2001', 'human', 'person'),
  type('pet', 'switch.pet', '2002', 'pet'),
  type('vehicle', 'switch.vehicle', '2004', 'car'),
  type('parcel', 'switch.parcel', '2003', 'package', 'package'),
];

export interface AiSwitch {
  name: string;
  on: boolean;
}

/** Those switches that the app knows, in their order. */
export const knownAiTypes = (switches: readonly AiSwitch[] = []) =>
  aiTypes.flatMap((type) => {
    const found = switches.find(({ name }) => name === type.name || name === type.alias);
    return found ? [{ ...type, found }] : [];
  });

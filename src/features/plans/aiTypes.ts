import type { PlainText } from '../../service/texts';

export interface AiType {
  /** What the cloud calls it. */
  name: string;
  text: PlainText;
  /** The number of its events. */
  event: string;
  /** Its picture, which shows whether it is on. */
  picture: (on: boolean) => string;
}

const type = (name: string, text: PlainText, event: string, file: string): AiType => ({
  name,
  text,
  event,
  picture: (on) => `ai_icon_${file}detection_${on ? 's' : 'n'}.png`,
});

/** What the AI finds in a picture, in the order in which it is shown. */
export const aiTypes = [
  type('human', 'switch.human', '2001', 'human'),
  type('pet', 'switch.pet', '2002', 'pet'),
  type('vehicle', 'switch.vehicle', '2004', 'car'),
  type('parcel', 'switch.parcel', '2003', 'package'),
];

/** Those of a list that the app knows, in their order. */
export const knownAiTypes = <Entry>(entries: readonly Entry[], nameOf: (entry: Entry) => string) =>
  aiTypes.flatMap((type) => {
    const entry = entries.find((other) => nameOf(other) === type.name);
    return entry ? [{ ...type, entry }] : [];
  });

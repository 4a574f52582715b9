import { type Presented, present } from '../../../core/ui/present';
import { WheelSheet } from '../../../device/components/WheelSheet';
import { useTexts } from '../texts';

interface Seconds {
  title: string;
  confirmText?: string;
  choices: readonly number[];
  /** What the device holds, where it holds any. */
  seconds?: number;
  onChoose: (seconds: number) => void;
}

/** Lets the user choose a few seconds. What the device holds can be kept, also where it is none of the choices. */
export const chooseSeconds = (choice: Seconds) => present((sheet) => <SecondsSheet {...sheet} {...choice} />);

function SecondsSheet({ choices, seconds = choices[0], onChoose, ...sheet }: Presented & Seconds) {
  const inWords = useSecondsWords();
  const all = [...new Set([...choices, seconds])].sort((one, other) => one - other);
  return (
    <WheelSheet
      {...sheet}
      columns={[{ label: sheet.title, choices: all.map((value) => ({ value, label: inWords(value) })) }]}
      values={[seconds]}
      onConfirm={([chosen]) => onChoose(chosen)}
    />
  );
}

export function useSecondsWords() {
  const t = useTexts();
  return (seconds: unknown) => t('panel:seconds', { seconds: String(seconds) });
}

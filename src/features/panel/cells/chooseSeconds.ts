import { WheelSheet } from '../../../device/components/WheelSheet';
import { t } from '../texts';

interface Seconds {
  title: string;
  confirmText?: string;
  choices: readonly number[];
  /** What the device holds, where it holds any. */
  seconds?: number;
  onChoose: (seconds: number) => void;
}

/** Lets the user choose a few seconds. What the device holds can be kept, also where it is none of the choices. */
export function chooseSeconds({ choices, seconds = choices[0], onChoose, ...sheet }: Seconds) {
  const all = [...new Set([...choices, seconds])].sort((one, other) => one - other);
  WheelSheet.show({
    ...sheet,
    columns: [
      {
        label: sheet.title,
        choices: all.map((value) => ({ value, label: t('panel:seconds', { seconds: value }) })),
      },
    ],
    values: [seconds],
    onConfirm: ([chosen]) => onChoose(chosen),
  });
}

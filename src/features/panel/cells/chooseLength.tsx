import { type Presented, present } from '../../../core/ui/present';
import { useTimeColumns } from '../../../device/components/TimeWheels';
import { WheelSheet } from '../../../device/components/WheelSheet';
import { useTexts } from '../texts';

interface Length {
  title: string;
  minutes: number;
  onChoose: (minutes: number) => void;
}

/** Lets the user choose a length of time, which is more than nothing. */
export const chooseLength = (length: Length) => present((sheet) => <LengthSheet {...sheet} {...length} />);

function LengthSheet({ minutes, onChoose, ...sheet }: Presented & Length) {
  return (
    <WheelSheet
      {...sheet}
      {...useTimeColumns(true)}
      values={[Math.floor(minutes / 60), minutes % 60]}
      onConfirm={([hours, rest]) => {
        if (hours || rest) onChoose(hours * 60 + rest);
      }}
    />
  );
}

/** A length in minutes as hours and minutes, without what is nothing. */
export function useLengthWords() {
  const t = useTexts();
  return (minutes: number) => {
    const parts = { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
    if (minutes < 60) return t('panel:minutes', parts);
    return t(minutes % 60 ? 'panel:hoursAndMinutes' : 'panel:hours', parts);
  };
}

import { type Presented, present } from '../../../../core/ui/present';
import { useTimeColumns } from '../../../../device/components/TimeWheels';
import { WheelSheet } from '../../../../device/components/WheelSheet';

interface Time {
  title: string;
  cancelText: string;
  confirmText: string;
  /** Of the day. */
  seconds: number;
  onChoose: (seconds: number) => void;
}

/** Lets the user choose a time of day. */
export const chooseTime = (time: Time) => present((sheet) => <TimeSheet {...sheet} {...time} />);

function TimeSheet({ seconds, onChoose, ...sheet }: Presented & Time) {
  return (
    <WheelSheet
      {...sheet}
      {...useTimeColumns(false)}
      values={[Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60]}
      onConfirm={([hour, minute]) => onChoose(hour * 3600 + minute * 60)}
    />
  );
}

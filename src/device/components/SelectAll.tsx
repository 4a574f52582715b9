import { Touchable } from '../../core/ui/Touchable';
import { useTexts } from '../texts';
import { Tick } from './Tick';

interface SelectAllProps {
  /** How many are chosen, of how many that can be. */
  chosen: number;
  of: number;
  onPress: () => void;
  elementId: string;
}

/** Chooses everything in a list, or nothing any more; it stands in the header. */
export function SelectAll({ chosen, of, onPress, elementId }: SelectAllProps) {
  const t = useTexts();
  const all = chosen > 0 && chosen === of;
  return (
    <Touchable
      label={t('common:selectAll')}
      role="checkbox"
      aria-checked={all}
      disabled={of === 0}
      onPress={onPress}
      elementId={elementId}
      hitSlop={10}
    >
      <Tick chosen={all} />
    </Touchable>
  );
}

import { ListItem } from '../../../device/components/ListItem';
import { Unread } from '../page/Note';
import { useOnline } from '../panel';
import type { useValue } from '../values';

interface ValueItemProps {
  title: string;
  of: Pick<ReturnType<typeof useValue>, 'isWaiting' | 'isUnread' | 'readAgain'>;
  /** The value in words. */
  children: string;
  /** Lets the user choose another; only a value that is known can be changed. */
  onChoose: () => void;
}

/** One value of the device on the page of a cell. */
export function ValueItem({ title, of, children, onChoose }: ValueItemProps) {
  const isKnown = !of.isWaiting && !of.isUnread;
  return (
    <ListItem
      gray={!useOnline()}
      loading={of.isWaiting}
      extra={of.isUnread ? <Unread onPress={of.readAgain} /> : children}
      onPress={isKnown ? onChoose : undefined}
    >
      {title}
    </ListItem>
  );
}

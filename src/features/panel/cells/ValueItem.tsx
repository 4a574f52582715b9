import { ListItem } from '../../../device/components/ListItem';
import { type Reading, Unread } from '../page/Note';
import { useOnline } from '../panel';

interface ValueItemProps {
  title: string;
  of: Reading;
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

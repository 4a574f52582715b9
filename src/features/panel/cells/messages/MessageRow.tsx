import { View } from 'react-native';
import { Badge } from '../../../../core/ui/Badge';
import { saying } from '../../../../core/ui/Icon';
import { SwipeRow } from '../../../../core/ui/SwipeRow';
import { Text } from '../../../../core/ui/Text';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { ListItem } from '../../../../device/components/ListItem';
import { useOnline } from '../../panel';
import { useTexts } from '../../texts';
import type { Message } from './messages';

interface MessageRowProps {
  message: Message;
  isNew: boolean;
  onRead: () => void;
  onRemove: () => void;
}

export function MessageRow({ message, isNew, onRead, onRemove }: MessageRowProps) {
  const t = useTexts();
  const isOnline = useOnline();
  const { title, alarmId } = message;
  return (
    <SwipeRow action={t('component:delete')} onAction={onRemove} disabled={alarmId === undefined}>
      <ListItem
        picture={
          <View {...(isNew && saying(t('panel:unread')))}>
            <Badge dot={isNew}>
              <GlyphPicture glyph={isOnline ? 'bell' : 'offline'} size={40} />
            </Badge>
          </View>
        }
        subtitle={clockOf(message)}
        onPress={isNew ? onRead : undefined}
        noArrow
      >
        <Text bold={isNew}>{title}</Text>
      </ListItem>
    </SwipeRow>
  );
}

/** 20240305T070809 is 07:08:09. */
const clockOf = ({ time }: Message) => time?.slice(9).replace(/(\d\d)(?=\d)/g, '$1:');

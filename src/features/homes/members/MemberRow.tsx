import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { GlyphPicture } from '../../../device/components/GlyphPicture';
import { ListItem } from '../../../device/components/ListItem';
import type { Member } from '../records';
import { useTexts } from '../texts';
import { RoleText } from './RoleText';

interface MemberRowProps {
  member: Member;
  /** Only for who may let people in and out. */
  onPress?: () => void;
}

export function MemberRow({ member, onPress }: MemberRowProps) {
  const t = useTexts();
  const waits = member.role === 'waiting' && styles.waiting;
  const name = member.nickname || member.account || '';
  return (
    <ListItem
      picture={
        <View style={waits}>
          <GlyphPicture uri={member.avatar} name="memberDefaultIcon" glyph="person" size={40} round />
        </View>
      }
      extra={<RoleText role={member.role} />}
      onPress={onPress}
      elementId="familyManagement_familyMemberDetail_100008"
    >
      <Text style={waits}>
        {member.isMe ? t('familyManagement:home_details_home_member_me', { name }) : name}
      </Text>
    </ListItem>
  );
}

const styles = StyleSheet.create({ waiting: { opacity: 0.5 } });

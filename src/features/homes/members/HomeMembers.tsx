import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../core/screen/useTask';
import { Card } from '../../../core/ui/Card';
import { Icon } from '../../../core/ui/Icon';
import { SectionTitle } from '../../../core/ui/SectionTitle';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { ListItem } from '../../../device/components/ListItem';
import { tell } from '../../../device/failures';
import { membersApi } from '../homesApi';
import { type HomeDetails, type Member, rowOf } from '../records';
import { useNavigation } from '../routes';
import { useTexts } from '../texts';
import { offerInvitation } from './InviteSheet';
import { MemberRow } from './MemberRow';

/** How many people a home takes, its owner and open invitations included. */
const most = 16;

/** Who lives in a home. Its owner can let people in and out. */
export function HomeMembers({ familyId, requestUserRole, members = [] }: HomeDetails) {
  const t = useTexts();
  const theme = useTheme();
  const { navigate, isFocused } = useNavigation();
  const { busy, ask } = useTask();
  const isOwner = requestUserRole === 'owner';
  const isFull = members.filter(({ role }) => role !== 'invalid').length >= most;

  const open = (member: Member) => {
    const others = members.filter((other) => other !== member).map(rowOf);
    navigate('FamilyMemberDetail', { familyId, member, others });
  };

  function add() {
    if (isFull) return tell(t('joinFamily:message_personal_join_home_upper_limit_toast'));
    const offer = (text?: string) => {
      if (isFocused()) offerInvitation({ text, onByAccount: () => navigate('EnterAccount', { familyId }) });
    };
    // Without a text to send, people can still be invited by their account.
    ask(
      async () => offer(await membersApi.getInvitation(familyId)),
      () => offer(),
    );
  }

  return (
    <View>
      <SectionTitle>{t('familyManagement:home_details_home_member_list')}</SectionTitle>
      <Card>
        {members.map((member) => (
          <MemberRow
            key={rowOf(member)}
            member={member}
            onPress={isOwner && isRead(member) ? () => open(member) : undefined}
          />
        ))}
        {isOwner && (
          <ListItem
            picture={
              <Icon
                name="plus"
                size={24}
                color={isFull ? theme.placeholder : theme.primary}
                style={styles.plus}
              />
            }
            onPress={add}
            loading={busy}
            noArrow
            elementId="familyManagement_addPeople_100009"
          >
            <Text color={isFull ? theme.placeholder : theme.primary}>
              {t('familyManagement:home_details_add_people')}
            </Text>
          </ListItem>
        )}
      </Card>
    </View>
  );
}

/** Nothing can be done about somebody just invited before the cloud has told who that is. */
const isRead = ({ userId, invalidInvitedId }: Member) => (userId ?? invalidInvitedId) !== undefined;

const styles = StyleSheet.create({
  plus: { marginHorizontal: 8 },
});

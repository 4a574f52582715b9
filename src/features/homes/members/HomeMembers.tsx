import { useState } from 'react';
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
import { useTexts } from '../texts';
import { InviteSheet } from './InviteSheet';
import { MemberRow } from './MemberRow';

/** How many people a home takes, its owner and open invitations included. */
const most = 16;

/** Who lives in a home. Its owner can let people in and out. */
export function HomeMembers({
  home: { familyId, requestUserRole, members = [] },
  onOpen,
}: {
  home: HomeDetails;
  onOpen: (member: Member, others: string[]) => void;
}) {
  const t = useTexts();
  const theme = useTheme();
  const { busy, ask } = useTask();
  const [inviting, setInviting] = useState(false);
  const [invitation, setInvitation] = useState<string>();
  const isOwner = requestUserRole === 'owner';
  const isFull = members.filter(({ role }) => role !== 'invalid').length >= most;

  function add() {
    if (isFull) return tell(t('joinFamily:message_personal_join_home_upper_limit_toast'));
    // Without a text to send, people can still be invited by their account.
    const open = () => setInviting(true);
    ask(async () => {
      setInvitation(await membersApi.getInvitation(familyId));
      open();
    }, open);
  }

  return (
    <View>
      <SectionTitle>{t('familyManagement:home_details_home_member_list')}</SectionTitle>
      <Card>
        {members.map((member) => (
          <MemberRow
            key={rowOf(member)}
            member={member}
            onPress={
              isOwner
                ? () => onOpen(member, members.filter((other) => other !== member).map(rowOf))
                : undefined
            }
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
      <InviteSheet
        familyId={familyId}
        invitation={invitation}
        visible={inviting}
        onClose={() => setInviting(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  plus: { marginHorizontal: 8 },
});

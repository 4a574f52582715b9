import { StyleSheet } from 'react-native';
import { useFinish } from '../../../../core/screen/useFinish';
import { Card } from '../../../../core/ui/Card';
import { pageMargin } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { ListItem } from '../../../../device/components/ListItem';
import { Screen } from '../../../../device/components/Screen';
import { Tick } from '../../../../device/components/Tick';
import { tell, tellFailure } from '../../../../device/failures';
import { PrivacyNotes } from '../../../../device/shares/PrivacyNotes';
import { RightRow } from '../../../../device/shares/RightRow';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { rightsIn, shareWith, whyNotShared } from './sharing';

/** What a new user may do with the device, which is the same for everybody. */
export function NewUserRights() {
  const say = usePageWords();
  const { cell, invited } = useParams<'AddShareSelectPermissions'>();
  const { popTo } = useNavigation();
  const { busy, finish } = useFinish(() => popTo('ShareDevice', { cell }));
  const rights = rightsIn(say);

  const save = () =>
    finish(
      async () => {
        await shareWith(invited);
        tell(say('share_invited'));
      },
      (reason) => tellFailure(reason, whyNotShared(reason, say)),
    );

  return (
    <Screen
      title={say('share_selectPermissionsTitle')}
      note={invited.account}
      foot={
        <Button onPress={save} busy={busy}>
          {say('share_save')}
        </Button>
      }
    >
      <PrivacyNotes
        notes={[
          `1. ${say('share_selectPermissionsSubtitleOne')}`,
          `2. ${say('share_selectPermissionsSubtitleTwo')}`,
        ]}
      />
      <Card style={styles.rights}>
        <ListItem
          role="checkbox"
          aria-checked
          disabled
          onPress={stay}
          picture={<Tick chosen fixed />}
          noArrow
        >
          {say('share_selectAll')}
        </ListItem>
        {rights.map((right) => (
          <RightRow key={right.id} right={right} chosen onPress={stay} />
        ))}
      </Card>
    </Screen>
  );
}

/** What can't be changed is still a choice to who hears the page. */
const stay = () => undefined;

const styles = StyleSheet.create({ rights: { marginVertical: pageMargin } });

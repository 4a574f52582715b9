import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leftToRight } from '../../core/language/leftToRight';
import { redo } from '../../core/screen/redo';
import { useEdit } from '../../core/screen/useEdit';
import { useLoad } from '../../core/screen/useLoad';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { useTask } from '../../core/screen/useTask';
import { useUnsaved } from '../../core/screen/useUnsaved';
import { appStore } from '../../core/shell/deviceApp';
import { getUser } from '../../core/shell/deviceStart';
import { Card } from '../../core/ui/Card';
import { SectionTitle } from '../../core/ui/SectionTitle';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { accountText } from '../../device/accounts/account';
import { askToLeave } from '../../device/askToLeave';
import { Button } from '../../device/components/Button';
import { Screen } from '../../device/components/Screen';
import { Tick } from '../../device/components/Tick';
import { PrivacyNotes } from '../../device/shares/PrivacyNotes';
import { RightRow } from '../../device/shares/RightRow';
import type { Right, Share } from '../../device/shares/share';
import { firstChoice, functionsOf } from './choice';
import { type Device, useDevice } from './device';
import { identify } from './identify';
import { allowedFor, listOf, rightsOf, rightsOfProduct } from './rights';
import { type Sharing, useNavigation, useParams } from './routes';
import { shareApi } from './shareApi';
import { useTexts } from './texts';
import { useGiveRights } from './useGiveRights';
import { useRemoval } from './useRemoval';

/** What somebody may do with a device: chosen for a new share, one that exists, a code or a request. */
export function SharePermissions() {
  const t = useTexts();
  const theme = useTheme();
  const sharing = useParams<'SharePermissions'>();
  const device = useDevice();
  const user = appStore.useStore(({ app }) => app.user);
  const catalogue = useLoad(() => loadRights(device), { once: true });
  const { answer, loading } = catalogue;
  const { busy, run } = useTask();
  const { give, explain } = useGiveRights(device, answer?.info ?? {});
  const { goBack } = useNavigation();
  const moveOn = useMoveOn();
  const removal = useRemoval(device, () => moveOn(goBack));

  const groupsOf = (share?: Share) => allowedFor(user, answer?.groups ?? [], share);
  const groups = groupsOf(sharing.share);
  const rights = listOf(groups);
  const offered = firstChoice(groups, device, sharing.share);
  const choice = useEdit(offered, (own, now) => redo(own, now, (id) => id));
  const chosen = choice.on(offered);
  /** The rights that a share has once it is changed as the user wants. */
  const functionsOn = (share?: Share) => {
    const groups = groupsOf(share);
    return functionsOf(groups, choice.on(firstChoice(groups, device, share)), device);
  };
  const functions = functionsOn(sharing.share);
  const all = rights.every(({ id }) => chosen.includes(id));
  /** What the host has taken, which stays on the screen. */
  const [given, setGiven] = useState<string>();
  useUnsaved(functions !== (given ?? functionsOf(groups, offered, device)), askToLeave);

  const finish = () =>
    run(async () => {
      await give(functionsOn);
      setGiven(functions);
    }, explain);

  const toggle = ({ id }: Right) =>
    choice.change(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);

  const toggleAll = () => choice.change(rights.filter(({ fixed }) => fixed || !all).map(({ id }) => id));

  return (
    <Screen
      title={t('share_selectPermissionsTitle_component_e5db5d')}
      titleFadesIn={false}
      note={whose(sharing)}
      loading={loading || busy || removal.busy}
      shows={catalogue}
      scrollViewProps={{ stickyHeaderIndices: [2] }}
      foot={
        <Button onPress={finish} disabled={!functions} elementId="deviceshareTQ_confirmshare_101006">
          {t('common_complete')}
        </Button>
      }
    >
      <PrivacyNotes notes={[t('deviceshare_sharepermissions_1'), t('deviceshare_sharepermissions_2')]} />
      <View style={{ backgroundColor: theme.page }}>
        {rights.length > 0 && (
          <Touchable
            role="checkbox"
            aria-checked={all}
            onPress={toggleAll}
            elementId="deviceshareTQ_allPermissions_101007"
            style={styles.all}
          >
            <Tick chosen={all} />
            <Text size={15}>{t('common:selectAll')}</Text>
          </Touchable>
        )}
      </View>
      <View style={styles.groups}>
        {groups.map((group) => (
          <View key={group.title}>
            <SectionTitle>{group.title}</SectionTitle>
            <Card>
              {group.rights.map((right) => (
                <RightRow
                  key={right.id}
                  right={right}
                  chosen={chosen.includes(right.id)}
                  onPress={() => toggle(right)}
                />
              ))}
            </Card>
          </View>
        ))}
        {sharing.purpose === 'changeShare' && (
          <Card onPress={() => removal.remove(sharing.share)} style={styles.remove}>
            <Text color={theme.danger} align="center">
              {t('deviceshare_common_remove')}
            </Text>
          </Card>
        )}
      </View>
    </Screen>
  );
}

/** Codes and requests are for whoever comes. */
function whose({ purpose, ...sharing }: Sharing) {
  if ('account' in sharing) return leftToRight(accountText(sharing.account));
  return sharing.share?.account;
}

/** Smart devices bring a catalogue of their own; what can be shared of the others follows from what they are. */
async function loadRights(launched: Device) {
  const [{ device, info }] = await Promise.all([identify(launched), getUser().catch(() => undefined)]);
  if (device.kind !== 'smart') return { info, groups: rightsOf(device, info) };
  const { levels } = await shareApi.getProductRights(device.productId);
  return { info, groups: rightsOfProduct(levels) };
}

const styles = StyleSheet.create({
  // In line with the marks of the rows below it.
  all: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: pageMargin + 16,
  },
  groups: { paddingBottom: 40, gap: 20 },
  remove: { padding: 16 },
});

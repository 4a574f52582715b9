import { StyleSheet, View } from 'react-native';
import { useFirstScreen } from '../../core/reports/firstScreen';
import { useLostWrites } from '../../core/screen/carryOut';
import { useBackKeyLeaves } from '../../core/screen/useBackKeyLeaves';
import { useSaved } from '../../core/screen/useSaved';
import { useTask } from '../../core/screen/useTask';
import { Card } from '../../core/ui/Card';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { ListItem } from '../../device/components/ListItem';
import { PlaceHolder } from '../../device/components/PlaceHolder';
import { Screen } from '../../device/components/Screen';
import { tell, tellFailure } from '../../device/failures';
import { homesApi } from './homesApi';
import type { Homes } from './records';
import { useNavigation } from './routes';
import { SharedHomeMark } from './SharedHomeMark';
import { saved } from './saved';
import { useTexts } from './texts';

/** How many homes somebody can create, and how many join. */
const most = 8;

/** The homes of the user, their own and those of others. */
export function HomeList() {
  const t = useTexts();
  const { navigate, isFocused } = useNavigation();
  const list = useSaved(saved.homes, () => homesApi.getHomes());
  const { answer, loading, reload } = list;
  const { busy, ask } = useTask();
  useFirstScreen('QuvoFamilies', !loading);
  useBackKeyLeaves();
  useLostWrites();

  /** The user may have created or left a home elsewhere, so the cloud is asked before anything is denied. */
  const goOn = (
    count: 'createdFamilyCount' | 'joinedFamilyCount',
    full: string,
    go: (homes: Homes) => void,
  ) =>
    ask(async () => {
      const homes = await homesApi.getHomes();
      if (!isFocused()) return;
      if (homes[count] < most) return go(homes);
      tell(full);
      reload();
    }, tellFailure);

  const create = () =>
    goOn('createdFamilyCount', t('familyManagement:home_manage_create_upper_limit_reached'), ({ families }) =>
      navigate('CreateFamily', { others: families.map(({ familyId }) => familyId) }),
    );

  const join = () =>
    goOn('joinedFamilyCount', t('familyManagement:home_manage_join_upper_limit_reached'), () =>
      navigate('FamilyJoinFamily'),
    );

  return (
    <Screen
      loading={busy}
      shows={list}
      title={t('familyManagement:homepage_manage_home_title')}
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      {answer ? (
        <View style={styles.cards}>
          {answer.families.length > 0 && (
            <Card>
              {answer.families.map(({ familyId, name, role }) => (
                <ListItem
                  key={familyId}
                  onPress={() => navigate('FamilyInfo', { familyId })}
                  extra={role === 'member' && <SharedHomeMark />}
                  elementId="familyManagement_familyInfo_100003"
                >
                  <Text numberOfLines={2}>{name}</Text>
                </ListItem>
              ))}
            </Card>
          )}
          <Card>
            <Entry
              glyph="plus"
              dimmed={answer.createdFamilyCount >= most}
              onPress={create}
              elementId="familyManagement_createFamily_100001"
              testID="create_family"
            >
              {t('familyManagement:home_manage_create_new_home')}
            </Entry>
            <Entry
              glyph="people"
              dimmed={answer.joinedFamilyCount >= most}
              onPress={join}
              elementId="familyManagement_joinFamily_100002"
              testID="join_family"
            >
              {t('familyManagement:home_manage_join_home')}
            </Entry>
          </Card>
        </View>
      ) : (
        <PlaceHolder number={3} />
      )}
    </Screen>
  );
}

interface EntryProps {
  glyph: GlyphName;
  /** There is no room for another home, as far as the screen knows. */
  dimmed: boolean;
  onPress: () => void;
  elementId: string;
  testID: string;
  children: string;
}

function Entry({ glyph, dimmed, children, ...rest }: EntryProps) {
  const { primary } = useTheme();
  return (
    <ListItem
      {...rest}
      picture={<Icon name={glyph} size={22} color={primary} />}
      noArrow
      style={dimmed && styles.dimmed}
    >
      <Text color={primary}>{children}</Text>
    </ListItem>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  cards: { gap: 16 },
  dimmed: { opacity: 0.5 },
});

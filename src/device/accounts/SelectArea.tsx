import { StyleSheet, View } from 'react-native';
import { leftToRight } from '../../core/language/leftToRight';
import { Card } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { ListItem } from '../components/ListItem';
import { Screen } from '../components/Screen';
import { useTexts } from '../texts';
import { areas } from './account';
import { useNavigation, useParams } from './routes';

/** The countries whose phone numbers are accounts. */
export function SelectArea() {
  const t = useTexts();
  const theme = useTheme();
  const { popTo } = useNavigation();
  const { areaCode, elementId } = useParams<'SelectArea'>();
  return (
    <Screen header={{ title: t('share:region') }}>
      <Card style={styles.list}>
        {areas.map(({ code, name }) => {
          const chosen = code === areaCode;
          return (
            <ListItem
              key={code}
              onPress={() => popTo('EnterAccount', { areaCode: code }, { merge: true })}
              elementId={elementId}
              role="radio"
              aria-checked={chosen}
              noArrow
              extra={chosen && <Icon name="check" size={22} color={theme.primary} />}
            >
              <View style={styles.area}>
                <Text color={chosen ? theme.primary : theme.subText} style={styles.code}>
                  {leftToRight(`+${code}`)}
                </Text>
                <Text color={chosen ? theme.primary : undefined}>{name}</Text>
              </View>
            </ListItem>
          );
        })}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { marginVertical: pageMargin },
  area: { flexDirection: 'row' },
  code: { minWidth: 56 },
});

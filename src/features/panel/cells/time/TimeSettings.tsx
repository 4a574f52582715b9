/*
 * Lists two ways onward: the row for the time zone calls the host through openTimeZone, while the
 * row for the date format pushes a page of the panel's own navigation.
 */
import { Card } from '../../../../core/ui/Card';
import { ListItem } from '../../../../device/components/ListItem';
import { Screen } from '../../../../device/components/Screen';
import { useNavigation } from '../../routes';
import { useTexts } from '../../texts';
import { openTimeZone } from './TimeCell';

export function TimeSettings() {
  const t = useTexts();
  const { push } = useNavigation();
  return (
    <Screen title={t('time:more')}>
      <Card>
        <ListItem onPress={openTimeZone}>{t('time:timeZone')}</ListItem>
        <ListItem onPress={() => push('DateFormatePage')}>{t('time:dateFormat')}</ListItem>
      </Card>
    </Screen>
  );
}

import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { ListItem } from '../../../../device/components/ListItem';
import { Screen } from '../../../../device/components/Screen';
import { useNavigation } from '../../routes';
import { useTexts } from '../../texts';
import { openTimeZone } from './TimeCell';

export function TimeSettings() {
  const t = useTexts();
  const { push } = useNavigation();
  return (
    <Screen>
      <PageTitle>{t('time:more')}</PageTitle>
      <Card>
        <ListItem onPress={openTimeZone}>{t('time:timeZone')}</ListItem>
        <ListItem onPress={() => push('DateFormatePage')} noDivider>
          {t('time:dateFormat')}
        </ListItem>
      </Card>
    </Screen>
  );
}

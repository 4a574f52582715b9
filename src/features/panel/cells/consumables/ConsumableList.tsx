import { percentText } from '../../../../core/language/commonTexts';
import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { ListItem } from '../../../../device/components/ListItem';
import { DevicePage } from '../../page/DevicePage';
import { Unread } from '../../page/Note';
import { useNavigation } from '../../routes';
import { useTexts } from '../../texts';
import { type Consumable, consumables, isWorn, useConsumable } from './consumables';

const parts = Object.keys(consumables) as Consumable[];

/** How much of each wearing part is left. */
export function ConsumableList() {
  const t = useTexts();
  return (
    <DevicePage>
      <PageTitle>{t('consumables:title')}</PageTitle>
      <Card>
        {parts.map((part) => (
          <PartRow key={part} part={part} />
        ))}
      </Card>
    </DevicePage>
  );
}

function PartRow({ part }: { part: Consumable }) {
  const t = useTexts();
  const theme = useTheme();
  const { push } = useNavigation();
  const { remainder, isWaiting, readAgain } = useConsumable(part);
  return (
    <ListItem
      picture={<GlyphPicture glyph={consumables[part].glyph} />}
      subtitle={remainder && t('consumables:hoursLeft', { hours: remainder.hours })}
      loading={isWaiting}
      extra={
        remainder ? (
          <Text bold color={isWorn(remainder.percent) ? theme.danger : theme.success}>
            {percentText(remainder.percent)}
          </Text>
        ) : (
          <Unread onPress={readAgain} />
        )
      }
      onPress={() => push('ConsumableDetail', { part })}
    >
      {t(`consumables:${part}`)}
    </ListItem>
  );
}

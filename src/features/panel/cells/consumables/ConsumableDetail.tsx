import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../../core/screen/useTask';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { pageMargin } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { Dialog } from '../../../../device/components/Dialog';
import { tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { DevicePage } from '../../page/DevicePage';
import { Unread, Waiting } from '../../page/Note';
import { useParams } from '../../routes';
import { useTexts } from '../../texts';
import { Ring } from '../Ring';
import { consumables, isWorn, resetService, useConsumable } from './consumables';

/** A wearing part, whose hours are counted anew once the user has replaced it. */
export function ConsumableDetail() {
  const t = useTexts();
  const theme = useTheme();
  const { part } = useParams<'ConsumableDetail'>();
  const { remainder, isWaiting, isUnread, readAgain } = useConsumable(part);
  const { busy, run } = useTask();
  const { glyph, reset } = consumables[part];
  const color = remainder && isWorn(remainder.percent) ? theme.danger : theme.success;

  const countAnew = () =>
    run(
      () => deviceCalls.call(resetService, reset).finally(readAgain),
      tellFailure,
      () => Dialog.confirmed({ content: t('consumables:resetTip'), confirmText: t('consumables:reset') }),
    );

  return (
    <DevicePage
      header={{ title: t(`consumables:${part}`) }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
      foot={
        <Button onPress={countAnew} busy={busy} disabled={isWaiting || isUnread}>
          {t('consumables:replaced')}
        </Button>
      }
    >
      <Ring share={(remainder?.percent ?? 0) / 100} color={color}>
        <Icon name={glyph} size={44} />
        {remainder && (
          <Text size={23} bold align="center" color={color}>
            {t('consumables:remaining', { percent: remainder.percent })}
          </Text>
        )}
        {isWaiting && <Waiting />}
        {!remainder && !isWaiting && <Unread onPress={readAgain} />}
      </Ring>
      <View style={styles.words}>
        {remainder && (
          <Text align="center" color={isWorn(remainder.percent) ? theme.danger : theme.subText}>
            {t('consumables:hoursLeft', { hours: remainder.hours })}
          </Text>
        )}
        <Text size={14} dim style={styles.tip}>
          {t(`consumables:${part}Tip`)}
        </Text>
      </View>
    </DevicePage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 20, paddingBottom: 40, gap: 24 },
  words: { paddingHorizontal: pageMargin + 8, gap: 20 },
  tip: { lineHeight: 21 },
});

import { StyleSheet, View } from 'react-native';
import { host } from '../../../../core/bridge/operations';
import { tell } from '../../../../device/failures';
import { groundOf } from '../../colors';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { launchedDevice } from '../../panel';
import { textOf, useTexts } from '../../texts';
import { chooseSeconds } from '../chooseSeconds';
import { CruiseRow } from './CruiseRow';
import { useCruise } from './useCruise';

/** How long a camera can stay at a favourite point, in seconds. */
const stays = [10, 15, 30, 45, 60, 90, 120, 150, 180, 210, 240, 270, 300];

/** Lets a camera look around by itself: all around or from one favourite point to the next, and when. */
export function CruiseCell(cell: NodeProps) {
  // It can be used once a rule of the template says so.
  const { settings, standing } = useNode({ ...cell, changes: { enable: false, ...cell.changes } });
  const t = useTexts();
  const { cruise, failed, reload, changing, change } = useCruise();
  const say = (key: string) => textOf(key, cell.node.id);
  const { visitsPoints, points = [], periods = [] } = cruise ?? {};
  const canVisit = points.length > 1;
  const stay = (canVisit && Number(points[0][21552])) || undefined;

  async function openPeriods() {
    const { deviceId } = launchedDevice();
    const hasChanged = await host.periodTimeSetting({ deviceId, property: 'timingCruise', channelId: '0' });
    if (hasChanged) reload();
  }

  /** From a single point there is nowhere to go. */
  const ifItCanVisit = (choose: () => unknown) => () =>
    canVisit ? choose() : tell(say('setting_cruise_hint'));

  const chooseStay = () =>
    chooseSeconds({
      title: say('residence_time'),
      choices: stays,
      seconds: stay,
      onChoose: (chosen) => change('residence_time', { visitsPoints: true, stay: chosen }),
    });

  const row = (title: string) => ({
    title,
    say,
    color: settings.textColor,
    standing,
    isWaiting: (!cruise && !failed) || changing === title,
    onRetry: failed ? reload : undefined,
  });
  const group = [styles.group, groundOf(settings)];
  return (
    <Spot place={cell.place} standing={standing === 'hidden' ? standing : 'free'} style={styles.cell}>
      <View role="radiogroup" style={group}>
        <CruiseRow
          {...row('panoramic_cruise')}
          glyph="dsetting_icon_360xunhang"
          isChosen={visitsPoints === false}
          onChoose={() => change('panoramic_cruise', { visitsPoints: false })}
        />
        <CruiseRow
          {...row('favorite_cruise')}
          radius={settings.borderRadius}
          glyph="dsetting_icon_erji_collectionxunhang"
          isChosen={visitsPoints === true}
          onChoose={ifItCanVisit(() => change('favorite_cruise', { visitsPoints: true }))}
        />
      </View>
      <View style={group}>
        <CruiseRow
          {...row('period_settings')}
          value={periods.length === 0 ? say('no_setting') : undefined}
          onChoose={() => openPeriods().catch(() => undefined)}
        />
        <CruiseRow
          {...row('residence_time')}
          radius={settings.borderRadius}
          standing={visitsPoints === false && standing === 'free' ? 'grey' : standing}
          value={stay ? t('panel:seconds', { seconds: stay }) : say('empty')}
          onChoose={visitsPoints ? ifItCanVisit(chooseStay) : undefined}
        />
      </View>
    </Spot>
  );
}

const styles = StyleSheet.create({ cell: { gap: 16 }, group: { flex: 1, overflow: 'hidden' } });

/*
 * Shows how a camera looks around in two groups of rows: first the choice between all around and
 * favourite points, then the periods and the stay at each point. The state and the function that
 * changes it come from useCruise, and row() and way() turn them into the props of a row. A row's
 * title key also names the change made from it, which ties the waiting display to that one row.
 * The periods are set on a page of the host and read again afterwards.
 */
import { StyleSheet, View } from 'react-native';
import { host } from '../../../../core/bridge/operations';
import type { GlyphName } from '../../../../core/ui/glyphs';
import { Tick } from '../../../../device/components/Tick';
import { tell } from '../../../../device/failures';
import { groundOf, transparent } from '../../colors';
import { type Reading, Value } from '../../page/Note';
import { Row, type RowProps } from '../../page/Row';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { launchedDevice } from '../../panel';
import { textOf, useTexts } from '../../texts';
import { chooseSeconds } from '../chooseSeconds';
import { useCruise } from './useCruise';

/** How long a camera can stay at a favourite point, in seconds. */
const stays = [10, 15, 30, 45, 60, 90, 120, 150, 180, 210, 240, 270, 300];

/** Lets a camera look around by itself: all around or from one favourite point to the next, and when. */
export function CruiseCell(cell: NodeProps) {
  const t = useTexts();
  // It can be used once a rule of the template says so.
  const { settings, spot } = useNode({ ...cell, changes: { enable: false, ...cell.changes } });
  const { cruise, isUnread, readAgain, changing, change } = useCruise();
  const say = (key: string) => textOf(key, cell.node.id);
  // Until the cruise has been read visitsPoints is undefined. The rows therefore compare it with
  // true and false, so that neither way is ticked too early.
  const { visitsPoints, points = [], periods = [] } = cruise ?? {};
  const canVisit = points.length > 1;
  // The time of the first point stands for all of them. With fewer than two points, or a time that
  // is missing, zero or not a number, this is undefined and the row says that it is empty; a time
  // of 30 gives 30.
  const stay = (canVisit && Number(points[0][21552])) || undefined;

  async function openPeriods() {
    const { deviceId } = launchedDevice();
    const hasChanged = await host.periodTimeSetting({ deviceId, property: 'timingCruise', channelId: '0' });
    // The host's answer is used only as a yes or no, so the new periods have to be read.
    if (hasChanged) readAgain();
  }

  /** From a single point there is nowhere to go. */
  const ifItCanVisit = (choose: () => unknown) => () =>
    canVisit ? choose() : tell(say('setting_cruise_hint'));

  const chooseStay = () =>
    chooseSeconds({
      title: say('residence_time'),
      choices: stays,
      seconds: stay,
      // The row can be pressed only while the camera visits points, so sending visitsPoints along
      // does not switch the way.
      onChoose: (chosen) => change('residence_time', { visitsPoints: true, stay: chosen }),
    });

  // The first argument of change() has to be the title of the row it is called from, because
  // changing is compared with that title here.
  const row = (title: string) => ({
    title: { text: say(title), size: 17, color: settings.textColor },
    ...spot,
    of: { isUnread, isWaiting: !cruise || changing === title, readAgain },
  });
  const way = (title: string, glyph: GlyphName, isChosen: boolean) => ({
    ...row(title),
    glyph: { name: glyph, size: 22, color: settings.textColor },
    isChosen,
    noArrow: true,
    children: <Tick chosen={isChosen} />,
  });
  const group = [styles.group, groundOf(settings)];
  // The spot itself is drawn as free unless it is hidden, and the real standing goes to each row
  // instead. The stay turns grey while the camera looks all around, but only where the cell is
  // free; otherwise the cell's own standing is kept.
  return (
    <Spot {...spot} standing={spot.standing === 'hidden' ? 'hidden' : 'free'} style={styles.cell}>
      <View role="radiogroup" style={group}>
        <CruiseRow
          {...way('panoramic_cruise', 'panorama', visitsPoints === false)}
          onChoose={() => change('panoramic_cruise', { visitsPoints: false })}
        />
        <CruiseRow
          {...way('favorite_cruise', 'star', visitsPoints === true)}
          radius={settings.borderRadius}
          onChoose={ifItCanVisit(() => change('favorite_cruise', { visitsPoints: true }))}
        />
      </View>
      <View style={group}>
        <CruiseRow {...row('period_settings')} onChoose={() => openPeriods().catch(() => undefined)}>
          {periods.length === 0 && say('no_setting')}
        </CruiseRow>
        <CruiseRow
          {...row('residence_time')}
          radius={settings.borderRadius}
          standing={visitsPoints === false && spot.standing === 'free' ? 'grey' : spot.standing}
          onChoose={visitsPoints ? ifItCanVisit(chooseStay) : undefined}
        >
          {stay ? t('panel:seconds', { seconds: stay }) : say('empty')}
        </CruiseRow>
      </View>
    </Spot>
  );
}

/**
 * The place and the press are left out because the row sets them itself, the press depending on
 * the reading.
 */
interface CruiseRowProps extends Omit<RowProps, 'place' | 'onPress'> {
  of: Reading;
  onChoose?: () => void;
}

/** A row of which nothing can be chosen before the camera has told how it looks around. */
function CruiseRow({ of, onChoose, children, ...row }: CruiseRowProps) {
  // A row that waits loses its press, so no second change can start from it while the first is
  // under way. Value gets the whole reading, with readAgain, so that an unread row can still be
  // asked for again.
  return (
    <Row
      {...row}
      place={styles.row}
      background={transparent}
      onPress={of.isWaiting || of.isUnread ? undefined : onChoose}
    >
      <Value of={of} standing={row.standing}>
        {children}
      </Value>
    </Row>
  );
}

const styles = StyleSheet.create({
  cell: { gap: 16 },
  group: { flex: 1, overflow: 'hidden' },
  row: { flex: 1 },
});

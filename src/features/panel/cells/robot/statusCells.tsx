import { StyleSheet } from 'react-native';
import { percentText } from '../../../../core/language/commonTexts';
import type { GlyphName } from '../../../../core/ui/glyphs';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { colorOf } from '../../colors';
import { type Reading, Unread } from '../../page/Note';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { t, textOf } from '../../texts';
import { useValue } from '../../values';
import { batteryGlyph } from './batteryGlyph';
import { isCharging } from './work';

/** How full the battery is. */
export function BatteryCell(cell: NodeProps) {
  const power = useValue('power');
  const charges = isCharging(useValue('work_status').value);
  const level = power.value === undefined || power.value === '' ? undefined : Number(power.value);
  return (
    <Status
      cell={cell}
      name={t(charges ? 'panel:charging' : 'panel:battery')}
      glyph={batteryGlyph(level, charges)}
      words={level === undefined ? undefined : percentText(level)}
      of={power}
    />
  );
}

/** From the weakest to the best. */
const signals = ['wifi0', 'wifi1', 'wifi2', 'wifi3', 'wifi4'] as const;

/** How well the robot receives its Wi-Fi. */
export function ReceptionCell(cell: NodeProps) {
  const signal = useValue('wifi_rssi_sdj');
  // The best of five has the lowest number in the template's words.
  const place = 5 - Number(signal.value);
  const isKnown = signal.value !== undefined;
  return (
    <Status
      cell={cell}
      name={t('panel:wifi')}
      glyph={isKnown ? signals[Number(signal.value)] : 'offline'}
      words={isKnown ? textOf(`wifi_level_${place}`, cell.node.id) : undefined}
      of={signal}
    />
  );
}

interface StatusProps {
  cell: NodeProps;
  name: string;
  glyph: GlyphName;
  /** Missing where nothing is known. */
  words?: string;
  of: Reading;
}

function Status({ cell, name, glyph, words, of }: StatusProps) {
  const { settings, spot } = useNode(cell, { offline: 'grey' });
  const ink = colorOf(settings.textColor);
  return (
    <Spot
      {...spot}
      style={[styles.status, { backgroundColor: colorOf(settings.backgroundColor, 'transparent') }]}
    >
      <Icon name={glyph} size={17} color={ink} />
      {of.isUnread ? (
        <Unread onPress={of.readAgain} />
      ) : (
        <Text size={11} color={ink} aria-label={t('common_named_value', { name, value: words ?? '--' })}>
          {words ?? '--'}
        </Text>
      )}
    </Spot>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});

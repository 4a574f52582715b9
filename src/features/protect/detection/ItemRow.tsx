/*
 * Draws the switch of one check and, where the check supports it, a second line that opens the
 * choice of sensitivity. The row keeps no state: it shows the item it is given and reports edits
 * through onChange, so a new value appears once the parent passes the changed item back.
 */
import { StyleSheet } from 'react-native';
import { Chevron } from '../../../core/ui/Chevron';
import { Divider } from '../../../core/ui/Divider';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { SwitchRow } from '../../../service/components/SwitchRow';
import { useTexts } from '../../../service/texts';
import { checkOf } from '../inspection/checks';
import type { DetectionItem } from '../inspection/records';
import { chooseSensitivity } from './chooseSensitivity';
import { levelOf } from './levels';

/** One check: whether inspections make it, and how strictly. */
export function ItemRow({
  item,
  isLast,
  onChange,
}: {
  item: DetectionItem;
  isLast: boolean;
  /**
   * Gets only the field that was edited, such as { status: 'off' }. useItems merges it over
   * earlier edits of the same type, so a chosen sensitivity survives a later switch.
   */
  onChange: (change: Partial<DetectionItem>) => void;
}) {
  const t = useTexts();
  const { type, status, sensitivity, sensitivitySupport } = item;
  const { name, glyph } = checkOf(type) ?? {};
  // A type that checkOf does not know has no name and draws nothing. Its item still stays in the
  // list of useItems and is written back with the others on a save.
  if (!name) return null;
  // Any status other than 'off' shows as on, also a missing one.
  const isOff = status === 'off';
  return (
    <>
      <SwitchRow
        icon={glyph}
        title={t(name)}
        value={!isOff}
        onChange={(on) => onChange({ status: on ? 'on' : 'off' })}
        noDivider={isLast || sensitivitySupport}
        elementId="QuvoProtectInspection_detectionSwitch_c4af4a"
        testID={`switch${type}`}
      />
      {sensitivitySupport && (
        <Touchable
          disabled={isOff}
          onPress={() =>
            chooseSensitivity({ sensitivity, onChoose: (next) => onChange({ sensitivity: next }) })
          }
          elementId={`QuvoInspectDetection_check_458a47_${type}`}
          testID={`sensitivity${type}`}
          style={[styles.sensitivity, isOff && styles.off]}
        >
          <Text size={14} color={colors.tip} style={styles.words}>
            {t('inspection.modal.title')}
          </Text>
          <Text size={14} color={colors.theme}>
            {t(levelOf(sensitivity).name)}
          </Text>
          <Chevron color={colors.theme} />
        </Touchable>
      )}
      {sensitivitySupport && !isLast && <Divider style={styles.divider} />}
    </>
  );
}

/**
 * Shared by the sensitivity line and the divider below it, so that both start at the same edge.
 */
const besideGlyph = pageMargin + 40;

const styles = StyleSheet.create({
  sensitivity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    marginTop: -14,
    paddingBottom: 8,
    paddingStart: besideGlyph,
    paddingEnd: pageMargin,
  },
  words: { flex: 1 },
  divider: { marginStart: besideGlyph },
  off: { opacity: 0.5 },
});

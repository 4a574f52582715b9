/*
 * Opens a popup with the three levels as radio buttons and hands the number of the pressed one to
 * the caller. Nothing is saved here: in ItemRow the number becomes one more pending edit. The
 * scale runs downwards, from 80 for the low level to 40 for the high one.
 */
import { StyleSheet, View } from 'react-native';
import { clickProps } from '../../../core/ui/clicks';
import { Icon } from '../../../core/ui/Icon';
import { type Presented, present } from '../../../core/ui/present';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { Popup } from '../../../service/components/Popup';
import { useTexts } from '../../../service/texts';
import { levelOf, levels } from './levels';

interface Choice {
  sensitivity?: number;
  onChoose: (sensitivity: number) => void;
}

/** Lets the user say how small a change a check may report. */
export const chooseSensitivity = (choice: Choice) =>
  present((popup) => <SensitivityPopup {...popup} {...choice} />);

function SensitivityPopup({ sensitivity, onChoose, ...popup }: Presented & Choice) {
  const t = useTexts();
  // levelOf returns an entry of levels itself, so comparing with === below finds exactly one
  // checked level. A value of 60 or '60' gives the middle level, and so do 55 or undefined, which
  // match none.
  const current = levelOf(sensitivity);
  return (
    <Popup {...popup} title={t('inspection.modal.title')} closeId="QuvoProtectModal_close_317ef0">
      <View role="radiogroup">
        {levels.map((level) => (
          <Touchable
            key={level.name}
            role="radio"
            aria-checked={level === current}
            onPress={() => {
              // The number is passed on before the popup closes. Pressing the level that is
              // already checked does the same, and closing by other means leaves the value alone.
              onChoose(level.sensitivity);
              popup.onClose();
            }}
            elementId={level.elementId}
            style={styles.level}
          >
            <View {...clickProps('QuvoProtectSetting_DetectionLevelChoose_52226e')} style={styles.words}>
              <Text bold>{t(level.name)}</Text>
              <Text size={13} dim style={styles.effect}>
                {t(`${level.name}.tip`)}
              </Text>
            </View>
            {level === current && <Icon name="check" size={20} color={colors.theme} />}
          </Touchable>
        ))}
      </View>
    </Popup>
  );
}

const styles = StyleSheet.create({
  level: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 10 },
  words: { flex: 1, gap: 4 },
  effect: { lineHeight: 18 },
});

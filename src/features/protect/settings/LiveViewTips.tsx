import { ScrollView, StyleSheet, View } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import { Icon } from '../../../core/ui/Icon';
import { type Presented, present } from '../../../core/ui/present';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { useTexts } from '../../../service/texts';

/** Tells what inspections check with a look at the live picture, and what without. */
export const showLiveViewTips = () => present((sheet) => <LiveViewTips {...sheet} />);

/** The first three need no picture. */
const checks = [
  'page.detection.left.status1',
  'page.detection.left.status2',
  'page.detection.left.status3',
  'page.detection.left.status4',
  'inspection.check.fringe',
  'inspection.check.snow',
  'inspection.check.color',
  'inspection.check.brightness',
  'inspection.check.black',
  'inspection.check.shake',
  'page.detection.left.status11',
] as const;
const withoutPicture = 3;

function LiveViewTips(sheet: Presented) {
  const t = useTexts();
  return (
    <Popup
      {...sheet}
      title={t('switch.premission.why.title')}
      closeId="QuvoProtectSetting_premissionClose_458a46"
      style={styles.popup}
    >
      <ScrollView showsVerticalScrollIndicator={false} style={styles.page}>
        <Text size={14} color={colors.tip} style={styles.why}>
          {t('switch.premission.why.tip')}
        </Text>
        <View style={[styles.row, styles.head]}>
          <Text size={11} bold style={styles.name}>
            {t('page.detection.title.left')}
          </Text>
          {(['page.detection.title.middle', 'page.detection.title.rigth'] as const).map((title) => (
            <View key={title} style={styles.mark}>
              <FitText lines={4} size={11} smallest={8} bold align="center">
                {t(title)}
              </FitText>
            </View>
          ))}
        </View>
        {checks.map((check, index) => (
          <View key={check} style={styles.row}>
            <Text size={12} style={styles.name}>
              {t(check)}
            </Text>
            <Mark yes />
            <Mark yes={index < withoutPicture} />
          </View>
        ))}
      </ScrollView>
      <Button onPress={sheet.onClose} elementId="QuvoProtectSetting_premissionConfirm_458a46">
        {t('button.ok')}
      </Button>
    </Popup>
  );
}

function Mark({ yes }: { yes: boolean }) {
  const t = useTexts();
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={t(yes ? 'momopay.checkPay.yes' : 'momopay.checkPay.no')}
      style={styles.mark}
    >
      <Icon name={yes ? 'check' : 'close'} size={18} color={yes ? colors.success : colors.tertiaryTip} />
    </View>
  );
}

const styles = StyleSheet.create({
  popup: { maxHeight: '80%' },
  page: { flexShrink: 1, marginBottom: 16 },
  why: { lineHeight: 20, marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 4,
    minHeight: 44,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
  head: { backgroundColor: colors.bg, borderRadius: 8, paddingVertical: 8 },
  name: { flex: 1.6 },
  mark: { flex: 1, alignItems: 'center' },
});

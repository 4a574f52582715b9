import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { daysText } from '../../../service/planLengths';
import { t } from '../../../service/texts';
import { expiredText } from '../planLines';
import type { CameraService } from '../records';

/** Whether a camera is served, and how much longer. */
export function StatusLabel({ service }: { service: CameraService }) {
  const { strategyStatus } = service;
  const isGood = strategyStatus === 'using';
  return (
    <View style={[styles.label, { backgroundColor: isGood ? colors.success : colors.error }]}>
      {strategyStatus === 'soonExpired' && <Icon name="clock" size={12} color={colors.white} />}
      <Text size={12} color={colors.white}>
        {wordsFor(service)}
      </Text>
    </View>
  );
}

function wordsFor({ strategyStatus, expiredTime, strategyList: [plan] = [] }: CameraService) {
  switch (strategyStatus) {
    case 'using':
      return t('service.status.using');
    case 'soonExpired':
      return daysText(plan?.remaindDays ?? 1);
    case 'expired':
      return expiredText(expiredTime || plan?.endTime);
    default:
      return t('service.status.notExist');
  }
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderRadius: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
  },
});

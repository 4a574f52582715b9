import { StyleSheet, View } from 'react-native';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import type { CameraService } from '../records';
import { StatusLabel } from './StatusLabel';

/** Which camera it is, and whether it is served. */
export function CameraHead({ service }: { service: CameraService }) {
  const { deviceInfo = {}, strategyList: [plan] = [], strategyStatus, expiredTime } = service;
  const unknown = <Image name="device_default.png" size={64} fit="contain" fallback={null} />;
  return (
    <View style={styles.head}>
      <Image uri={deviceInfo.deviceModelPic} size={64} fit="contain" fallback={unknown} />
      <View style={styles.words}>
        <Text size={20} bold role="heading" color={colors.text} numberOfLines={2}>
          {deviceInfo.deviceName}
        </Text>
        <StatusLabel
          strategyStatus={strategyStatus}
          expiredTime={expiredTime || plan?.endTime}
          remaindDays={plan?.remaindDays}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: pageMargin,
    paddingVertical: 12,
  },
  words: { flex: 1, gap: 6 },
});

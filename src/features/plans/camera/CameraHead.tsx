import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { CameraPicture } from '../CameraPicture';
import type { CameraService } from '../records';

/** Which camera it is, and what is to be said of it. */
export function CameraHead({
  device = {},
  children,
}: {
  device?: CameraService['deviceInfo'];
  children?: ReactNode;
}) {
  return (
    <View style={styles.head}>
      <CameraPicture uri={device.deviceModelPic} size={64} />
      <View style={styles.words}>
        <Text size={20} bold role="heading" numberOfLines={2}>
          {device.deviceName}
        </Text>
        {children}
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

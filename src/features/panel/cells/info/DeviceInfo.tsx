import { StyleSheet, View } from 'react-native';
import { copyText } from '../../../../core/phone/clipboard';
import { Badge } from '../../../../core/ui/Badge';
import { Card } from '../../../../core/ui/Card';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { Touchable } from '../../../../core/ui/Touchable';
import { useTheme } from '../../../../core/ui/theme';
import { toast } from '../../../../core/ui/toast';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { ListItem } from '../../../../device/components/ListItem';
import { DevicePage } from '../../page/DevicePage';
import { hasNewFirmware, isGuest, isOnline, launchedDevice, useDevice } from '../../panel';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { useTexts } from '../../texts';

/** What the device is. Its owner can rename it and renew its firmware while it is there. */
export function DeviceInfo() {
  const t = useTexts();
  const say = usePageWords();
  const theme = useTheme();
  const { push } = useNavigation();
  const { cell } = useParams<'setting'>();
  const device = useDevice();
  const { deviceId = '' } = launchedDevice();
  const canChange = isOnline(device) && !isGuest(device);

  const copy = () => {
    copyText(deviceId);
    toast.info(say('info_copy'));
  };

  return (
    <DevicePage>
      <View style={styles.head}>
        <GlyphPicture uri={device.productIcon} glyph="power" size={96} />
        <Text dim>{device.productModel}</Text>
      </View>
      <Card>
        <ListItem
          extra={device.name}
          onPress={canChange ? () => push('ModifyDeviceName', { cell }) : undefined}
        >
          {say('info_deviceName')}
        </ListItem>
        <ListItem
          extra={device.version}
          onPress={canChange ? () => push('VersionUpdate', { cell }) : undefined}
        >
          <View style={styles.version}>
            <Text>{say('info_deviceVersion')}</Text>
            {hasNewFirmware(device) && <Badge fill={theme.danger} text={t('panel:newVersion')} />}
          </View>
        </ListItem>
        <ListItem
          extra={
            <View style={styles.number}>
              <Text size={14} dim style={styles.digits}>
                {deviceId}
              </Text>
              <Touchable onPress={copy} label={t('panel:copy')} hitSlop={12}>
                <Icon name="copy" size={20} color={theme.subText} />
              </Touchable>
            </View>
          }
        >
          {say('info_deviceSn')}
        </ListItem>
      </Card>
    </DevicePage>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12, paddingTop: 16, paddingBottom: 28 },
  version: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  number: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  digits: { flexShrink: 1 },
});

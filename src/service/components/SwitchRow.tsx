import { StyleSheet } from 'react-native';
import type { SwitchProps } from '../../core/ui/Switch';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTexts } from '../texts';
import { SettingsRow, type SettingsRowProps } from './SettingsRow';

/** A settings row of which only the switch can be pressed. It moves once the caller passes the new value. */
export function SwitchRow({
  value,
  onChange,
  failed = false,
  reload,
  disabled,
  elementId,
  testID,
  extra,
  ...row
}: Omit<SettingsRowProps, 'onPress' | 'throttle' | 'toggle'> &
  Pick<SwitchProps, 'value' | 'onChange'> & {
    /** Nobody knows whether it is on. A press asks again. */
    failed?: boolean;
    reload?: () => unknown;
  }) {
  const t = useTexts();
  return (
    <SettingsRow
      {...row}
      extra={
        <>
          {extra}
          {failed && (
            <Touchable onPress={reload} label={t('common_tap_to_retry')} hitSlop={12} style={styles.unknown}>
              <Text size={14} dim align="end">
                --
              </Text>
            </Touchable>
          )}
        </>
      }
      toggle={failed ? undefined : { value, onChange, disabled, elementId, testID }}
    />
  );
}

const styles = StyleSheet.create({ unknown: { width: 44 } });

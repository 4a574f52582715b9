import { StyleSheet } from 'react-native';
import type { SwitchProps } from '../../core/ui/Switch';
import { Text } from '../../core/ui/Text';
import { SettingsRow, type SettingsRowProps } from './SettingsRow';

/** A settings row of which only the switch can be pressed. It moves once the caller passes the new value. */
export function SwitchRow({
  value,
  onChange,
  failed = false,
  disabled,
  elementId,
  testID,
  extra,
  ...row
}: Omit<SettingsRowProps, 'onPress' | 'throttle' | 'toggle'> &
  Pick<SwitchProps, 'value' | 'onChange'> & {
    /** Nobody knows whether it is on. */
    failed?: boolean;
  }) {
  return (
    <SettingsRow
      {...row}
      extra={
        <>
          {extra}
          {failed && (
            <Text size={14} dim align="end" style={styles.unknown}>
              --
            </Text>
          )}
        </>
      }
      toggle={failed ? undefined : { value, onChange, disabled, elementId, testID }}
    />
  );
}

const styles = StyleSheet.create({ unknown: { width: 44 } });

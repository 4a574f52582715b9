import { StyleSheet, View } from 'react-native';
import { leftToRight } from '../../core/language/leftToRight';
import { Chevron } from '../../core/ui/Chevron';
import { Divider } from '../../core/ui/Divider';
import { Icon } from '../../core/ui/Icon';
import { Input } from '../../core/ui/Input';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../components/Button';
import { areaName } from './account';
import type { AccountEntry } from './useAccountEntry';

interface AccountFormProps {
  entry: AccountEntry;
  areaCode: string;
  onPickArea: () => void;
  onNext: () => void;
  /** Each subject has words and element ids of its own. */
  texts: Record<'phone' | 'email' | 'next' | 'usePhone' | 'useEmail', string>;
  elementIds: Record<'area' | 'type' | 'next', string>;
}

/** Takes somebody's phone number or e-mail address. */
export function AccountForm({ entry, areaCode, onPickArea, onNext, texts, elementIds }: AccountFormProps) {
  const theme = useTheme();
  const byPhone = entry.type === 'phone';
  return (
    <View style={styles.form}>
      {byPhone && (
        <Touchable
          onPress={onPickArea}
          elementId={elementIds.area}
          style={[styles.field, styles.area, { backgroundColor: theme.surface }]}
        >
          <Text color={theme.primary}>{leftToRight(`+${areaCode}`)}</Text>
          <Text size={15} numberOfLines={1} style={styles.areaName}>
            {areaName(areaCode)}
          </Text>
          <Chevron />
        </Touchable>
      )}
      <Input
        key={entry.type}
        autoFocus
        value={entry.account}
        onChangeText={entry.change}
        placeholder={byPhone ? texts.phone : texts.email}
        keyboardType={byPhone ? 'number-pad' : 'email-address'}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        // An iPhone puts a button over its number pad, in English unless it is told otherwise.
        inputAccessoryViewButtonLabel={texts.next}
        onSubmitEditing={entry.account ? onNext : undefined}
        style={[styles.field, { backgroundColor: theme.surface }]}
      />
      <Button onPress={onNext} disabled={!entry.account} elementId={elementIds.next} style={styles.next}>
        {texts.next}
      </Button>
      {entry.switchType && (
        <Touchable onPress={entry.switchType} elementId={elementIds.type} style={styles.other}>
          <View style={styles.heading}>
            <Divider style={[styles.line, { backgroundColor: theme.off }]} />
            <Text size={13} color={theme.subText}>
              {byPhone ? texts.useEmail : texts.usePhone}
            </Text>
            <Divider style={[styles.line, { backgroundColor: theme.off }]} />
          </View>
          <View style={[styles.type, { backgroundColor: theme.surface }]}>
            <Icon name={byPhone ? 'mail' : 'phone'} size={22} color={theme.primary} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, paddingHorizontal: pageMargin, gap: 12 },
  field: { minHeight: 50, borderRadius: 10, paddingStart: 16 },
  area: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingEnd: 12 },
  areaName: { flex: 1 },
  next: { marginTop: 12, marginBottom: 36 },
  other: { marginTop: 'auto', marginBottom: 40, alignItems: 'center', gap: 18 },
  heading: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1 },
  type: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});

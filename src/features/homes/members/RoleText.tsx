import { StyleSheet } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import type { Member } from '../records';
import { useTexts } from '../texts';

const words = {
  owner: 'memberDetail:home_details_home_owner',
  member: 'memberDetail:home_details_home_member',
  waiting: 'memberDetail:home_details_home_waiting',
  invalid: 'memberDetail:home_details_home_invalid',
} as const;

/** What somebody is in a home. */
export function RoleText({ role }: Pick<Member, 'role'>) {
  const t = useTexts();
  const theme = useTheme();
  if (!role) return null;
  const color = {
    owner: theme.primary,
    invalid: theme.danger,
    member: theme.subText,
    waiting: theme.subText,
  };
  return (
    <Text size={14} color={color[role]} align="end" style={styles.role}>
      {t(words[role])}
    </Text>
  );
}

const styles = StyleSheet.create({ role: { flexShrink: 1 } });

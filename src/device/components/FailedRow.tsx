import type { Shown } from '../../core/screen/useLoad';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { whyFailed } from '../failures';
import { useTexts } from '../texts';
import { ListItem, type ListItemProps } from './ListItem';

interface FailedRowProps extends Pick<ListItemProps, 'noDivider' | 'style'> {
  of: Pick<Shown, 'reason' | 'reload'>;
}

/** Takes the place of a part of a page that could not be loaded, and loads it again. */
export function FailedRow({ of: { reason, reload }, ...row }: FailedRowProps) {
  const t = useTexts();
  const theme = useTheme();
  return (
    <ListItem {...row} onPress={reload} noArrow>
      <Text size={14} dim>
        {whyFailed(reason)}
      </Text>
      <Text size={14} color={theme.link}>
        {t('common_tap_to_reload')}
      </Text>
    </ListItem>
  );
}

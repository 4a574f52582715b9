import { useGoBack } from '../../core/screen/useGoBack';
import { HeaderBar, type HeaderBarProps } from '../../core/ui/HeaderBar';
import { useTheme } from '../../core/ui/theme';
import { deviceLook } from '../look';
import { useTexts } from '../texts';

export interface HeaderProps
  extends Pick<HeaderBarProps, 'title' | 'left' | 'right' | 'background' | 'floating' | 'style'> {
  /** For a bar over a dark picture. */
  white?: boolean;
  noBack?: boolean;
  /** In place of going one screen back. */
  onBack?: () => void;
}

export function Header({ white = false, noBack = false, onBack, background, ...bar }: HeaderProps) {
  const t = useTexts();
  const { page } = useTheme();
  const { backTestID, whiteHeader } = deviceLook();
  const goBack = useGoBack();
  return (
    <HeaderBar
      {...bar}
      background={background ?? (bar.floating || whiteHeader ? undefined : page)}
      color={white ? '#ffffff' : undefined}
      onBack={noBack ? undefined : (onBack ?? goBack)}
      backLabel={t('common_back')}
      backTestID={backTestID}
    />
  );
}

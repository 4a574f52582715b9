import { useBackKey } from '../../core/screen/useBackKey';
import { useGoBack } from '../../core/screen/useGoBack';
import { HeaderBar, type HeaderBarProps } from '../../core/ui/HeaderBar';
import { colors } from '../colors';
import { useTexts } from '../texts';

export interface HeaderProps extends Omit<HeaderBarProps, 'backLabel'> {
  noBack?: boolean;
}

/** The phone's back key always goes back, also where the button on the screen asks something first. */
export function Header({ noBack = false, onBack, ...bar }: HeaderProps) {
  const t = useTexts();
  const goBack = useGoBack();
  useBackKey(true, goBack);
  return (
    <HeaderBar
      color={colors.text}
      {...bar}
      onBack={noBack ? undefined : (onBack ?? goBack)}
      backLabel={t('common_back')}
      backTestID="header-back"
    />
  );
}

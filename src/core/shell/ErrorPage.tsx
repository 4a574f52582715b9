import { useTexts } from '../language/commonTexts';
import { EmptyView } from '../ui/EmptyView';
import { HeaderBar } from '../ui/HeaderBar';
import { Illustration } from '../ui/Illustration';
import { PageFrame } from '../ui/PageFrame';
import { useTheme } from '../ui/theme';
import { record } from './record';

/** Takes the place of screens that cannot be drawn. The way back leads out of the module. */
export function ErrorPage() {
  const t = useTexts();
  const { surface } = useTheme();
  const { leave, leaveFailed = leave } = record();
  return (
    <PageFrame
      color={surface}
      header={
        <HeaderBar
          title={t('common_error_title')}
          backLabel={t('common_back')}
          onBack={() => leaveFailed().catch(() => undefined)}
        />
      }
      status={<EmptyView picture={<Illustration name="offline" />} title={t('common_error_content')} />}
    />
  );
}

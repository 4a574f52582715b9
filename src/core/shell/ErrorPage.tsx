import { useTexts } from '../language/commonTexts';
import { EmptyView } from '../ui/EmptyView';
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
      noScroll
      color={surface}
      header={{
        title: t('common_error_title'),
        onBack: () => leaveFailed().catch(() => undefined),
      }}
    >
      <EmptyView picture={<Illustration name="offline" />} title={t('common_error_content')} />
    </PageFrame>
  );
}

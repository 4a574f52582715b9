import { EmptyView, type EmptyViewProps } from '../../core/ui/EmptyView';
import { Illustration } from '../../core/ui/Illustration';
import { useTexts } from '../texts';

export interface EmptyProps extends EmptyViewProps {
  /** The content could not be loaded; with `onPress` a tap tries again. A title says why, if not for the network. */
  failed?: boolean;
}

export function Empty({ failed = false, ...view }: EmptyProps) {
  const t = useTexts();
  if (!failed) return <EmptyView {...view} />;
  return (
    <EmptyView
      picture={<Illustration name="offline" />}
      {...view}
      title={view.title ?? t('component:network_error')}
      link={view.link ?? (view.onPress && t('common_tap_to_reload'))}
    />
  );
}

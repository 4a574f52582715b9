import { EmptyView } from '../../core/ui/EmptyView';
import { Illustration } from '../../core/ui/Illustration';
import type { PictureName } from '../../pictures/names';
import { whyFailed } from '../failures';
import { useTexts } from '../texts';

export interface LoadFailureProps {
  reason: unknown;
  /** What the user reads, where the screen knows more than the failure tells. */
  why?: string;
  /** The module's own picture of it, where it is not the network's fault. */
  scene?: PictureName;
  /** What a press does, in words. */
  action?: string;
  onRetry?: () => void;
  elementId?: string;
}

/** Takes the place of what could not be loaded, and says why. */
export function LoadFailure({ reason, why, scene, action, onRetry, elementId }: LoadFailureProps) {
  const t = useTexts();
  return (
    <EmptyView
      scene={scene}
      picture={scene ? undefined : <Illustration name="offline" />}
      title={why || whyFailed(reason)}
      link={onRetry && (action ?? t('common_tap_to_reload'))}
      onPress={onRetry}
      elementId={elementId}
    />
  );
}

import { useBackKeyLeaves } from '../../core/screen/useBackKeyLeaves';
import { lackOf } from '../../core/screen/useLoad';
import { PageFrame, type PageFrameProps } from '../../core/ui/PageFrame';
import { Spinner } from '../../core/ui/Spinner';
import { colors } from '../colors';
import { LoadFailure } from './LoadFailure';

export interface ScreenProps extends Omit<PageFrameProps, 'failure' | 'sign' | 'veiled'> {
  /** The content is shown, but cannot be used before something has ended. */
  busy?: boolean;
  /** What the user reads where the page can't be shown. */
  why?: string;
}

/** The frame of every page. The phone's back key always goes back, also where the button asks something first. */
export function Screen({ busy = false, why, header, shows, ...page }: ScreenProps) {
  const lack = lackOf(shows);
  useBackKeyLeaves();
  return (
    <PageFrame
      color={colors.cloudStorageBg}
      {...page}
      header={{ backTestID: 'header-back', ...header }}
      shows={shows}
      failure={<LoadFailure why={why} reason={shows?.reason} onRetry={shows?.reload} />}
      sign={lack && <Spinner />}
      veiled={busy && !lack}
    />
  );
}

import type { OpeningProps } from '../../../core/shell/record';
import { Screen } from '../../../device/components/Screen';

/** Stands there until the cloud has told what the panel is made of, which may take it a while. */
export const Opening = ({ failed, reason, onTryAgain }: OpeningProps) => (
  <Screen shows={{ failed, reason, reload: onTryAgain }} />
);

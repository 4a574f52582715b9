import { record } from '../core/shell/record';
import type { Look } from '../core/ui/look';

/** What a button of a type is drawn with. */
export interface ButtonPaint {
  fill?: string;
  border?: string;
  label: string;
  /** What changes while it is disabled; a type without it fades. */
  disabled?: { fill?: string; border?: string; label?: string };
}

export type ButtonType = 'primary' | 'default' | 'ghost' | 'error' | 'errorGhost' | 'text' | 'transparent';

/** Where the service-side modules' components differ, beside what every module's do. */
export interface ServiceLook extends Look {
  buttons: Record<ButtonType, ButtonPaint>;
  /** How the host's analytics know the button that closes a popup. */
  popupCloseId?: string;
}

export function serviceLook(): ServiceLook {
  return record().look as ServiceLook;
}

import type { ComponentType } from 'react';
import { ShortcutCell } from '../../features/panel/cells/ShortcutCell';
import { TimeCell } from '../../features/panel/cells/TimeCell';
import type { NodeView } from '../../features/panel/page/useNode';
import { Box } from '../../features/panel/widgets/Box';
import { SwitchRow } from '../../features/panel/widgets/SwitchRow';
import { Toggle } from '../../features/panel/widgets/Toggle';

interface Part {
  /** What a template's node of that component draws. */
  view: () => NodeView;
  /** The pages behind it, by route. */
  pages?: Record<string, () => ComponentType>;
}

/**
 * What a panel can hold, by component id. Views and pages are named by functions: the code of one runs when a panel
 * shows it, and no sooner.
 */
export const parts = {
  // Widgets
  'ba-container-cfcbec': { view: () => Box },
  'ba-flow-058912': { view: () => Box },
  'ba-switch-46b848': { view: () => SwitchRow },
  'ba-switch-54d8a2': { view: () => Toggle },

  // Settings of any device
  'cm-timezone-3d1bc3': { view: () => TimeCell },
  'is-addshortcut-23a1d3': { view: () => ShortcutCell },
} satisfies Record<string, Part>;

import type { ComponentType } from 'react';
import type { GroupControl } from '../groupApi';
import { BrightnessControl } from './BrightnessControl';
import { ColorControl } from './ColorControl';
import type { ControlProps } from './control';
import { PowerControl } from './PowerControl';
import { WarmthControl } from './WarmthControl';

interface Kind {
  Control: ComponentType<ControlProps>;
  /** Larger ones come first; the smallest share a row. */
  size: 'page' | 'row' | 'half';
}

const kinds: Record<string, Kind | undefined> = {
  'colorWheel-06ec51': { Control: ColorControl, size: 'page' },
  'temperatureSlide-4e3a2a': { Control: WarmthControl, size: 'row' },
  'brightSlide-7fe8e0': { Control: BrightnessControl, size: 'half' },
  'switch-e41865': { Control: PowerControl, size: 'half' },
};

const sizes = ['page', 'row', 'half'];

/** What can be shown of a group's controls, in the order of the page. */
export function controlsOf(offered: readonly GroupControl[] = []) {
  return offered
    .flatMap(({ crossControlIdentifier: id, properties = [] }) => {
      const kind = Object.hasOwn(kinds, id) && kinds[id];
      const driven = properties.map(({ property }) => String(property));
      return kind && driven.length > 0 ? [{ id, ...kind, properties: driven }] : [];
    })
    .sort((one, other) => sizes.indexOf(one.size) - sizes.indexOf(other.size));
}

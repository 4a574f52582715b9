import { pageMargin, useWindow } from '../../../core/ui/window';
import { useTexts } from '../texts';
import { ColorWheel } from './ColorWheel';
import { type ControlProps, inColor } from './control';

const hue = 1004;
const saturation = 1005;

const widest = 340;

export function ColorControl({ light, onChange }: ControlProps) {
  const t = useTexts();
  const { width } = useWindow();
  const isKnown = hue in light && saturation in light;
  return (
    <ColorWheel
      label={t('groupControl:color')}
      paler={t('groupControl:paler')}
      stronger={t('groupControl:stronger')}
      size={Math.min(width - 2 * pageMargin, widest)}
      value={isKnown ? { hue: light[hue], saturation: light[saturation] } : undefined}
      onChange={(color) => onChange({ [hue]: color.hue, [saturation]: color.saturation, ...inColor })}
    />
  );
}

import { percentText } from '../../../core/language/commonTexts';
import { Slider } from '../../../core/ui/Slider';
import { useTexts } from '../texts';
import { ControlTitle } from './ControlTitle';
import { allAt, type ControlProps, sliderInCard } from './control';

const percent = (value?: number) => (value === undefined ? '--' : percentText(value));

export function BrightnessControl({ properties, light, onChange }: ControlProps) {
  const t = useTexts();
  const title = t('groupControl:brightness');
  return (
    <Slider
      label={title}
      style={sliderInCard}
      value={light[properties[0]]}
      min={1}
      max={100}
      textOf={percent}
      onChange={(value) => onChange(allAt(properties, value))}
    >
      {(value) => <ControlTitle glyph="sun" title={title} value={percent(value)} />}
    </Slider>
  );
}

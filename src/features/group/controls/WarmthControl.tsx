import { Slider } from '../../../core/ui/Slider';
import { useTexts } from '../texts';
import { ControlTitle } from './ControlTitle';
import { allAt, type ControlProps, inWhite, sliderInCard } from './control';

/** In kelvin. The warmer the light, the lower the number. */
const coldest = 6500;
const warmest = 2700;

export function WarmthControl({ properties, light, onChange }: ControlProps) {
  const t = useTexts();
  const title = t('groupControl:warmth');
  const kelvin = light[properties[0]];
  return (
    <Slider
      label={title}
      style={sliderInCard}
      value={kelvin === undefined ? undefined : coldest - kelvin}
      min={0}
      max={coldest - warmest}
      step={100}
      colors={['#c1eaf9', '#eed796']}
      isScale
      textOf={(warmth) => `${coldest - warmth} K`}
      onChange={(warmth) => onChange({ ...allAt(properties, coldest - warmth), ...inWhite })}
    >
      {(warmth) => (
        <ControlTitle glyph="temperature" title={title} value={warmth === undefined ? '--' : undefined} />
      )}
    </Slider>
  );
}

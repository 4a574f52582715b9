/*
 * Turns a good into what a screen needs to draw it: a name, a picture, a glyph and label colours.
 * The good's level picks the paint and its kind picks the branch; both kinds of plan end in
 * planDrawing, and whatever else there is gets drawn as cloud storage.
 */
import { type LevelPaint, levelPaints } from '../../service/levelPaints';
import { planLevelOf } from '../../service/planLevels';
import { t } from '../../service/texts';
import { type Good, goodTypes, specOf } from '../payment/order';

/** How a good is drawn, by its kind and level. */
export function drawingOf(good: Good) {
  const { protection, glintra, paint } = planLevelOf(specOf(good).level ?? 'basic');
  // The switch compares strictly, so an id that comes as text has to become a number first. A
  // missing one becomes NaN and ends in the default.
  switch (Number(good.goodTypeId)) {
    case goodTypes.vipStrategy:
      return planDrawing(t(protection), paint);
    case goodTypes.glintraStrategy:
      return planDrawing(glintra, levelPaints.glintra);
    default:
      // Zero days count like none: the name is then the general one.
      return {
        isPlan: false,
        name: good.remainDay
          ? t('service.title.common', { days: good.remainDay })
          : t('switch.storageSwitch'),
        picture: 'CloudStorageOrderImg' as const,
        glyph: { name: 'cloud' as const, color: '#ffffff', ground: good.goodsColor ?? '#f18d00' },
        label: { background: '#2c2c2c', text: '#ffffff' },
      };
  }
}

const planDrawing = (name: string, { orderImage, orderLabel }: LevelPaint) => ({
  isPlan: true,
  name,
  picture: orderImage,
  /** Stands in for the picture. */
  glyph: { name: 'shield' as const, color: orderLabel.text, ground: orderLabel.background },
  /** The colours of the label on a subscription. */
  label: orderLabel,
});

/** For a charge in per cent; without one, for a battery of which nothing is known. */
export function batteryGlyph(level = Number.NaN, isCharging = false) {
  if (Number.isNaN(level) || level > 100) return 'battery0';
  if (isCharging) return 'charging';
  if (level < 20) return 'battery1';
  if (level < 40) return 'battery2';
  return level < 100 ? 'battery3' : 'battery4';
}

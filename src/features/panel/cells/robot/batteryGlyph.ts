/** For a charge in per cent; without one, for a battery of which nothing is known. */
export function batteryGlyph(level = Number.NaN, isCharging = false) {
  if (Number.isNaN(level) || level > 100) return 'quvo_middlepage_iconb_battery_offline';
  if (isCharging) return 'middlepage_icona_battery_charging';
  if (level < 20) return 'quvo_middlepage_iconb_battery_s';
  if (level < 40) return 'middlepage_icona_battery_nor';
  return level < 100 ? 'middlepage_icona_battery_l' : 'middlepage_icona_battery_full';
}

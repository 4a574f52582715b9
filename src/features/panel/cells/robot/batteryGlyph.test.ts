import { batteryGlyph } from './batteryGlyph';

test.each([
  [undefined, true, 'quvo_middlepage_iconb_battery_offline'],
  [101, false, 'quvo_middlepage_iconb_battery_offline'],
  [57, true, 'middlepage_icona_battery_charging'],
  [19, false, 'quvo_middlepage_iconb_battery_s'],
  [20, false, 'middlepage_icona_battery_nor'],
  [40, false, 'middlepage_icona_battery_l'],
  [99, false, 'middlepage_icona_battery_l'],
  [100, false, 'middlepage_icona_battery_full'],
])('a battery at %p, charging: %p, shows as %s', (level, isCharging, glyph) => {
  expect(batteryGlyph(level, isCharging)).toBe(glyph);
});

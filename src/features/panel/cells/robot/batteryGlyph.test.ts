import { batteryGlyph } from './batteryGlyph';

test.each([
  [undefined, true, 'battery0'],
  [101, false, 'battery0'],
  [57, true, 'charging'],
  [19, false, 'battery1'],
  [20, false, 'battery2'],
  [40, false, 'battery3'],
  [99, false, 'battery3'],
  [100, false, 'battery4'],
])('a battery at %p, charging: %p, shows as %s', (level, isCharging, glyph) => {
  expect(batteryGlyph(level, isCharging)).toBe(glyph);
});

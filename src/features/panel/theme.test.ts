import { light } from '../../core/ui/theme';
import { themeOf } from './theme';

test.each<[Parameters<typeof themeOf>[0], string, number]>([
  [undefined, light.primary, 22],
  [{ themeColor: { r: 0, g: 128, b: 255, a: 1 }, radius: 8 }, '#0080ff', 8],
  [{ themeColor: 'colorful' }, light.primary, 22],
])('a page template with %j gives buttons %s and a radius of %i', (template, primary, buttonRadius) => {
  expect(themeOf(template)).toMatchObject({ primary, buttonRadius });
});

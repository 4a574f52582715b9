const tests = '\\.test\\.tsx?$';
const below = (floor, above) => ({
  name: `${floor}-knows-nothing-above`,
  severity: 'error',
  from: { path: `^src/${floor}/`, pathNot: tests },
  to: { path: `^src/(${above})/` },
});

/** The kits, cloud clients and starts of the two sides bear the same names and look alike; they don't work together. */
const side = (own, subjects, other) => ({
  name: `${own}-side-takes-nothing-of-the-${other}-side`,
  severity: 'error',
  from: { path: `^src/((ready/)?${own}|(features|modules)/(${subjects}))/` },
  to: { path: `^src/(${other}/|core/[^/]+/${other}[A-Z])` },
});

module.exports = {
  forbidden: [
    below('core', 'device|service|features|modules|ready'),
    below('device', 'service|features|modules|ready'),
    below('service', 'device|features|modules|ready'),
    below('features', 'modules|ready'),
    below('modules', 'ready'),
    below('ready', 'modules'),
    below('texts', 'core|device|service|features|modules|ready'),
    below('pictures', 'core|device|service|features|modules|ready'),
    side('device', 'about|share|homes|panel|group', 'service'),
    side('service', 'payment|plans|orders|glintra|protect', 'device'),
    {
      name: 'features-do-not-know-each-other',
      comment:
        'Only payment and plans serve other features; code that a second subject needs moves down a floor.',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/', pathNot: '^src/features/($1|payment|plans)/' },
    },
    {
      name: 'payment-serves-plans-and-knows-none',
      severity: 'error',
      from: { path: '^src/features/payment/' },
      to: { path: '^src/features/plans/' },
    },
    {
      name: 'a-module-reaches-everything-that-is-not-ready-for-later',
      comment: 'What no module shows or does yet lies in src/ready.',
      severity: 'error',
      from: { path: ['^src/modules/[^/]+/register\\.ts$', '^scripts/base\\.ts$', '\\.web\\.tsx?$'] },
      to: {
        path: '^src/',
        pathNot: ['^src/(texts/)?ready/', '/register\\.ts$', '\\.(test|web)\\.tsx?$'],
        reachable: false,
      },
    },
    {
      name: 'the-product-never-imports-its-standin',
      severity: 'error',
      from: { path: '^src/', pathNot: tests },
      to: { path: '^standin/' },
    },
    {
      name: 'the-product-never-imports-its-artwork',
      comment: 'Pictures come from the picture host; the few that the app carries are written into it.',
      severity: 'error',
      from: { path: '^src/' },
      to: { path: '^artwork/' },
    },
    {
      name: 'resolvable',
      comment: 'Each build says itself which file "build-settings" is.',
      severity: 'error',
      from: {},
      to: { couldNotResolve: true, pathNot: '^build-settings$' },
    },
  ],
  options: {
    parser: 'swc',
    doNotFollow: { path: 'node_modules' },
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'react-native', 'types', 'default'],
    },
  },
};

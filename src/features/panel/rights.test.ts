import { type Permissions, type Standing, standingOf } from './rights';

const section = (identifier: string, unauthorizedDisplay: number, permission = 'rw') => ({
  identifier,
  unauthorizedDisplay,
  sectionProperties: [{ identifier: 'light', permission }],
});

const permissions = (...sharedCategories: string[]): Permissions => ({
  sharedCategories,
  permissionGroups: [
    {
      permissionCategories: [
        {
          identifier: 'control',
          permissionSections: [section('shown', 0), section('grey', 1), section('gone', 2)],
        },
        { identifier: 'look', permissionSections: [section('read', 0, 'r')] },
      ],
    },
  ],
});

test.each<[string[] | undefined, Permissions | undefined, Standing]>([
  [undefined, undefined, 'free'],
  [['shown'], undefined, 'grey'],
  [['shown'], permissions('all'), 'free'],
  [['shown'], permissions('control'), 'free'],
  [['read'], permissions('look'), 'grey'],
  [['shown'], permissions('look'), 'forbidden'],
  [['grey'], permissions(), 'grey'],
  [['shown', 'gone'], permissions(), 'hidden'],
  [['unheard-of'], permissions(), 'free'],
])('a guest at a widget of %j with %j finds it %s', (sections, given, standing) => {
  const ability = { value: 'light' };
  expect(standingOf(sections, ability, { permissions: given, isGuest: true })).toBe(standing);
});

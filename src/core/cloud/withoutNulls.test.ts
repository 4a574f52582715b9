/*
 * Checks that nulls vanish from records and lists at any depth, while 0 and false stay.
 */
import { withoutNulls } from './withoutNulls';

test('null stands for nothing, however deep it lies', () => {
  const told = { name: 'Porch', plan: null, members: [null, { id: 0, icon: null }], props: { on: false } };
  expect(withoutNulls(told)).toEqual({ name: 'Porch', members: [{ id: 0 }], props: { on: false } });
});

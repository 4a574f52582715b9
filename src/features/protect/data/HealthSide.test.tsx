/*
 * Walks from the service page to the week's data with prepared cloud answers that leave fields
 * out. The answers are queued before the page that uses them opens, and the checks then read the
 * totals off the screen.
 */
import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('who asks again for a week gets all that is known of it, and what the cloud leaves out counts as nothing', async () => {
  const world = createStandin();
  const answer = (path: string, data: object) =>
    world.cloud.next(`vas.inspection.${path}`, { code: 10000, data });
  // Only clarity has a value, and as a string; the other four kinds come without one.
  answer('DeviceReportOverview', {
    unnormalTypeCount: [
      { type: 'clarity', value: '3' },
      ...['networkStatus', 'videoNoise', 'devStatus', 'storage'].map((type) => ({ type })),
    ],
  });
  // The empty day has no date and must vanish, which makes the dated one first and therefore
  // chosen.
  answer('DevUnnormalCountDaily', {
    unnormalCountDaily: [
      {},
      {
        date: '2031-01-02',
        periodDetail: [{ type: 'am' }, { type: 'pm', count: '4' }, { type: 'night', count: 2 }],
      },
    ],
  });
  await world.render('QuvoProtectServiceDetail', { deviceId: 'cam-1', channelId: '0' });
  world.cloud.next('vas.protect.QueryAIRecordStatisticsDetailByWeek', { code: 10500 });
  await press('7 days');
  await press('Try again');
  await press('Device Health');

  // The sum is 0 + 4 + 2: the missing count is 0 and the string '4' is added as a number.
  expect(await screen.findByRole('radio', { name: '01/02: 6' })).toBeChecked();
  await press('View all');
  // Storage is fifth in the list and the card first shows four, so it appears only after the press
  // above.
  expect(screen.getByLabelText('Storage Abnormality: 0')).toBeVisible();
  // One 3 is clarity's tile, the other the total in the ring.
  expect(screen.getAllByText('3')).toHaveLength(2);
});

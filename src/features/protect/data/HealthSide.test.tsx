import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('what the cloud leaves out of a week counts as nothing, and keeps the rest of it in sight', async () => {
  const world = createStandin();
  const answer = (path: string, data: object) =>
    world.cloud.next(`vas.inspection.${path}`, { code: 10000, data });
  answer('DeviceReportOverview', {
    unnormalTypeCount: [{ type: 'storage' }, { type: 'clarity', value: '3' }],
  });
  answer('DevUnnormalCountDaily', {
    unnormalCountDaily: [
      {},
      { date: '2031-01-02', periodDetail: [{ type: 'am' }, { type: 'pm', count: '4' }] },
    ],
  });
  await world.render('QuvoProtectServiceDetail', { deviceId: 'cam-1', channelId: '0' });
  await press('7 days');
  await press('Device Health');

  expect(await screen.findByRole('radio', { name: '01/02: 4' })).toBeChecked();
  expect(screen.getByLabelText('Storage Abnormality: 0')).toBeVisible();
  expect(screen.getAllByText('3')).toHaveLength(2);
});

/*
 * Checks that the list of reports is read again when the user returns to the app, and that a
 * report without a time is still shown.
 */
import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('who comes back to the reports in the morning finds the new ones under their day, and one without a time keeps nobody from that', async () => {
  const world = createStandin();
  await world.render('QuvoInspectionHome', { deviceId: 'cam-1', channelId: '0' });
  await press('Report');
  await screen.findAllByText(/^\d{4}-\d\d-\d\d$/);
  const reportList = [
    { id: 'new', time: '2031-01-01 13:00:00', inspectionResult: 'normal', reportJson: '{}' },
    { id: 'first', time: '2031-01-01 07:00:00', inspectionResult: 'normal', reportJson: '{}' },
    { id: 'lost', inspectionResult: 'normal', reportJson: '{}' },
  ];
  // Queued after the first list is on screen, so only the read that comeBack sets off gets these
  // reports.
  world.cloud.next('vas.inspection.DeviceReportList', { code: 10000, data: { reportList } });
  world.comeBack();

  expect(await screen.findByText('2031-01-01')).toBeVisible();
  // The report without a time shows this in its place and does not stop the others from appearing.
  expect(screen.getByText('--:--')).toBeVisible();
});

/*
 * Gives the day's page four inspections in mixed order, two without a time, and follows the arrow
 * through them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('the arrows lead from the first inspection to the last, and on to those without a time', async () => {
  const world = createStandin();
  await world.render('QuvoInspectionHome', { deviceId: 'cam-1', channelId: '0' });
  await press('Report');
  // The expected order is Barn at 07:00, Porch at 20:00, then Shed and Gate, which have no time
  // and keep the order of the list.
  const times = {
    Shed: undefined,
    Porch: '2024-03-05 20:00:00',
    Gate: undefined,
    Barn: '2024-03-05 07:00:00',
  };
  const devInspectList = Object.entries(times).map(([deviceName, createTime]) => ({
    ...{ id: deviceName, requestId: deviceName, deviceName, inspectionResult: 'normal', authStatus: 'on' },
    createTime,
  }));
  world.cloud.next('vas.inspection.DeviceReportDetail', { code: 10000, data: { devInspectList } });
  await screen.findAllByText(/^\d{4}-\d\d-\d\d$/);
  // No inspection in the queued answer is from 13:00, so the page falls back to the first one,
  // Barn.
  fireEvent.press(screen.getAllByText('13:00').at(-1)!);
  await screen.findByText('Applicable device: Barn');

  for (const next of ['Porch', 'Shed', 'Gate']) {
    await press('Report after');
    expect(await screen.findByText(`Applicable device: ${next}`)).toBeVisible();
  }
  expect(screen.getByText('Report of --:--')).toBeVisible();
  expect(screen.getByText('Normal')).toBeVisible();
});

import { fireEvent, screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('the arrows lead past inspections without a time', async () => {
  const world = createStandin();
  await world.render('QuvoInspectionHome', { deviceId: 'cam-1', channelId: '0' });
  await press('Report');
  const devInspectList = ['Shed', 'Porch', 'Gate'].map((deviceName) => ({
    ...{ id: deviceName, requestId: deviceName, deviceName, inspectionResult: 'normal', authStatus: 'on' },
  }));
  world.cloud.next('vas.inspection.DeviceReportDetail', { code: 10000, data: { devInspectList } });
  await screen.findAllByText(/^\d{4}-\d\d-\d\d$/);
  fireEvent.press(screen.getAllByText('13:00').at(-1)!);
  await screen.findByText('Applicable device: Shed');

  for (const next of ['Porch', 'Gate']) {
    await press('Report after');
    expect(await screen.findByText(`Applicable device: ${next}`)).toBeVisible();
  }
  expect(screen.getByText('Report of --:--')).toBeVisible();
});

import { screen, within } from '@testing-library/react-native';
import { createStandin, press, pressBack, take, wait } from '../../../../standin/testing';

const page = 'QuvoInspectionHome';
const camera = { deviceId: 'cam-1', channelId: '0' };

// Each row gives the request that will fail, the presses that lead to the answer, and the button
// that sends it.
test.each([
  ['that a problem is solved', 'SolutionStatusGet', ['Image Noise'], 'Resolved'],
  ['what a report has wrong', 'DevInspectTimeMap', ['The data is not accurate?', 'Image Noise'], 'Feedback'],
])('who has said %s is not asked again, also where that cannot be read', async (_, reading, way, answer) => {
  const world = createStandin();
  await world.render(page, camera);
  await take(way);
  await screen.findByText(answer);
  // The failure is queued only once the answer is on screen. The first load has then read
  // normally, and the next request of this kind, after the press, finds no network.
  world.cloud.next(`vas.inspection.${reading}`, { offline: true });
  await press(answer);

  expect(await screen.findByText(/^Thank you for your feedback/)).toBeVisible();
  // A late read could bring the question back, so the test waits a second before it looks for the
  // buttons.
  await wait(1000);
  expect(screen.queryByText(/^(Resolved|The data is not accurate\?|Feedback)$/)).toBeNull();
});

// The rows also differ in the way back: one uses the button in the header, the other the back
// action of the system.
test.each([
  ['one camera', [camera], /^Next deduction date/, () => press('Back')],
  ['two cameras', [camera, { ...camera, deviceId: 'cam-2' }], 'In Service', pressBack],
])('who has bought a plan for %s goes back to that', async (_, devices, seen, goBack) => {
  const world = createStandin();
  await world.render(page, { ...camera, devices, from: 'payResult' });
  // The report must be there before going back, so that the page has loaded first.
  await screen.findByLabelText('Report');
  await goBack();

  expect(await screen.findByText(seen)).toBeVisible();
});

// Both lenses get the same channelName below, so getByText would throw if the name were shown
// twice.
test.each<[string, Record<string, number>[]]>([
  ['both lenses', [{ clarity: 1 }, { clarity: 1 }]],
  ['one lens', [{}, { clarity: 1 }]],
])('a fault of %s is named once where both share a name', async (_, faults) => {
  const world = createStandin();
  const garden = world.cloud.state.protection['cam-2'];
  garden.lenses = garden.lenses.map((lens) => ({ ...lens, channelName: 'Garden' }));
  garden.rounds[0].found!.faults = faults;
  await world.render('QuvoInspectionHome', { deviceId: 'cam-2', channelId: '0' });

  const fault = await screen.findByRole('button', { name: /Blurry Image/ });
  expect(within(fault).getByText('Garden')).toBeVisible();
  expect(screen.getByText('Abnormality')).toBeVisible();
});

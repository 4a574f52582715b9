import { render, screen } from '@testing-library/react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { createStandin, press } from '../../../standin/testing';
import { ErrorGuard } from './ErrorGuard';

const enablePromiseRejectionTracker = jest.fn();
Object.assign(globalThis, { HermesInternal: { enablePromiseRejectionTracker } });

function Broken(): never {
  throw new TypeError('no plan');
}

/** What leaves the module when one of its screens cannot be drawn, and the user then goes back. */
async function breakIn(module: string) {
  const world = createStandin();
  world.load(module);
  // React says so itself.
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ErrorGuard>
        <Broken />
      </ErrorGuard>
    </SafeAreaProvider>,
  );
  await press('Back');
  expect(screen.getByText('Something went wrong')).toBeVisible();
  return world.log;
}

test('a service-side module reports the failure and leads to the home page', async () => {
  expect(await breakIn('orders')).toMatchObject([
    {
      event: 'Tracking',
      record: {
        event_id: 'f_error_msg_report',
        error_type: 'component-js',
        error_module_tq: 'Order',
        error_message: 'TypeError: no plan (ErrorGuard.test.tsx)',
        error_line: expect.any(Number),
      },
    },
    { link: 'quvo://go/home' },
  ]);
});

test('a device-side module only closes', async () => {
  expect(await breakIn('share')).toMatchObject([{ link: 'quvo://tq/exitApp' }]);
});

test('what no code caught is reported, but not the secrets of a refused call', () => {
  const world = createStandin();
  world.load('glintra');
  render(<ErrorGuard>{null}</ErrorGuard>);

  ErrorUtils.getGlobalHandler()(new Error('oops'));
  const [{ onUnhandled }] = enablePromiseRejectionTracker.mock.lastCall;
  onUnhandled(1, { nativeUrl: 'quvo://common/pay', nativeParams: { payInfo: 'pi_secret' } });

  const about = { event_id: 'f_error_msg_report' };
  expect(world.log).toMatchObject([
    { record: { ...about, error_type: 'global', error_module_tq: 'Glintra', error_message: 'oops' } },
    {
      record: {
        ...about,
        error_type: 'promise',
        module: 'Glintra',
        error_message: '{"nativeUrl":"quvo://common/pay","nativeParams":{"payInfo":"•••"}}',
        error_line: 'null',
      },
    },
  ]);
});

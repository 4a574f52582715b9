import { screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { press } from '../../../standin/testing';
import { Text } from '../ui/Text';
import { routesOf } from './routesOf';

const { useNavigation, useParams } = routesOf<{ Camera: { deviceId: string; productId?: string } }>();

function Start() {
  const { navigate } = useNavigation();
  return <Text onPress={() => navigate('Camera', { deviceId: 'cam-1' })}>Open</Text>;
}

function Camera() {
  const { deviceId, productId } = useParams<'Camera'>();
  return <Text>{`${deviceId} ${productId}`}</Text>;
}

test('a route for one device takes nothing of the device that the module was opened for', async () => {
  await drawIn('protect', Start, { Camera }, { deviceId: 'lamp-1', productId: 'lamp' });
  await press('Open');

  expect(await screen.findByText('cam-1 undefined')).toBeVisible();
});

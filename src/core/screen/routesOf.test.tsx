import { screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { press } from '../../../standin/testing';
import { Text } from '../ui/Text';
import { routesOf } from './routesOf';

const { useNavigation, useParams } = routesOf<{ Camera: { deviceId: string } }>();

const launch = { deviceId: 'cam-1', channelId: '2', velkaroPaasFlag: true, enter_from: 'mine' };

function Start() {
  const { navigate } = useNavigation();
  return ['cam-1', 'cam-2'].map((deviceId) => (
    <Text key={deviceId} onPress={() => navigate('Camera', { deviceId })}>
      {deviceId}
    </Text>
  ));
}

function Camera() {
  return <Text>{JSON.stringify(useParams<'Camera'>())}</Text>;
}

test.each([
  ['the device that the module was opened for knows all of it', 'cam-1', launch],
  ['another device takes nothing of that one', 'cam-2', { deviceId: 'cam-2', enter_from: 'mine' }],
])('a route for %s', async (_, deviceId, params) => {
  await drawIn('protect', Start, { Camera }, launch);
  await press(deviceId);

  expect(JSON.parse((await screen.findByText(/deviceId/)).props.children)).toEqual({
    ...params,
    module: 'QuvoProtect',
  });
});

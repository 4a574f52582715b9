import { waitFor } from '@testing-library/react-native';
import { createStandin } from '../../../standin/testing';
import type { IotNotice } from '../../core/bridge/iotNotices';
import { pushCenter } from '../../core/shell/pushCenter';

test('a group hears what its own lamps report, in order, and no alarms', async () => {
  const world = createStandin();
  const group = { name: 'Cellar', properties: [] };
  world.cloud.next('iot.smart.getGroupControlDetailProperties', { code: 10000, data: group });
  const screen = await world.render('groupControl', { did: '7', pid: 'lamps' });
  await screen.findByText('Got it');
  const heard: IotNotice[] = [];
  pushCenter.registerReceiver((notice) => heard.push(notice));

  const own = [
    { pid: 'lamps', did: '7' },
    { pid: 'lamps', did: 7 as never },
    { pid: 'other', msgDeviceId: 7 },
  ];
  const others = [
    { pid: 'lamps', did: '8' },
    { pid: 'lamps', did: '7', aps: { alert: 'Smoke!' } },
  ];
  for (const notice of [own[0], ...others, ...own.slice(1)]) world.notify('IOT_NOTICE', notice);

  await waitFor(() => expect(heard).toEqual(own));
});

import { Post } from '../../../../core/cloud/devicePost';
import { requireField } from '../../../../core/cloud/requireField';
import { isGuest, panelStore } from '../../panel';
import { readDevice } from '../../readDevice';

/** Something that the device has reported. */
export interface Message {
  alarmId?: string | number;
  /** By the phone's clock: 20240305T070809. Missing where nobody noted it. */
  time?: string;
  title: string;
}

/** Events that are no messages. */
const unlisted = ['clean_log', 'info', 'abnormity'];

/** The messages of a day, written 2024-03-05; nothing where the owner of the device lets the user read none. */
export async function readMessages(day: string): Promise<Message[] | undefined> {
  if (!(await mayRead())) return undefined;
  await panelStore.dispatch.panel.completeModel();
  const { events } = panelStore.getState().panel.thingModel;
  const date = day.replaceAll('-', '');
  const answer = await Post<{ alarms?: Message[] }>('v1/iot.message.GetIotAlarmMessageByRefIdList', {
    beginTime: `${date}T000000`,
    endTime: `${date}T235959`,
    refId: events.filter(({ identifier }) => !unlisted.includes(identifier)).map(({ ref }) => ref),
  });
  return requireField(answer, 'alarms').alarms;
}

export const deleteMessage = ({ alarmId }: Message) =>
  Post('v1/iot.message.DeleteIotMessage', { alarmIds: [alarmId] });

/** What a guest may do is asked each time: the owner may have changed it. */
async function mayRead() {
  const { device } = panelStore.getState().panel;
  if (!isGuest(device)) return true;
  await readDevice();
  const { shareFunction = '' } = panelStore.getState().panel.device;
  return shareFunction.split(',').includes('message');
}

/*
 * Collects the messages of one day page by page, each request starting from the id of the last
 * message held, or -1 while there is none. If a request throws, the messages gathered before it
 * are lost with it.
 */
import { Post } from '../../core/cloud/devicePost';
import { requireField } from '../../core/cloud/requireField';
import type { Message } from '../../features/panel/cells/messages/messages';

/**
 * Serves both as the page size asked for and as the test for the last page, so the two cannot
 * drift apart.
 */
const count = 20;

/** All that a device has reported on a day, whatever kind of event it was. */
export async function readAlarms(day: string): Promise<Message[]> {
  const date = day.replaceAll('-', '');
  const messages: Message[] = [];
  for (;;) {
    const answer = await Post<{ alarms?: Message[] }>('v1/iot.message.GetIotAlarmMessage', {
      beginTime: `${date}T000000`,
      endTime: `${date}T235959`,
      beginAlarmId: messages.at(-1)?.alarmId ?? -1,
      endAlarmId: -1,
      count,
    });
    const { alarms } = requireField(answer, 'alarms');
    messages.push(...alarms);
    // A page of 5 ends the loop, while a full page of 20 always leads to another request, even if
    // that one brings nothing.
    if (alarms.length < count) return messages;
  }
}

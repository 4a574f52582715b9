import { useLoad } from '../../core/screen/useLoad';
import { appStore } from '../../core/shell/deviceApp';
import { getPushMessage, type PushMessage, sentAt } from './message';

/** The message that the module was opened for. `getStatus` asks where its matter stands by now. */
export function useMessage(getStatus: (message: PushMessage) => Promise<string | undefined>) {
  const msgId = appStore.useStore(({ app }) => String(app.extendParam.msgId ?? ''));
  const asked = useLoad(() => getPushMessage(msgId), { once: true });
  const { answer: message } = asked;
  const { answer: time } = useLoad(async () => message && sentAt(message), { about: message, once: true });
  // An older status may invite to an answer that was given already.
  const status = useLoad(async () => message && getStatus(message), { about: message, forgets: true });
  return { asked, time, status };
}

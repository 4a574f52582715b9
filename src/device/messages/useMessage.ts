import { appStore } from '../../core/shell/deviceApp';
import { useLoad } from '../useLoad';
import { getPushMessage, type PushMessage, sentAt } from './message';

interface Rules {
  /** Asks where the matter stands by now; the message itself does not change. */
  getStatus: (message: PushMessage) => Promise<string | undefined>;
  /** Told when the status could not be refreshed. The one known before stays. */
  onFailure: (reason: unknown) => void;
}

/** The message that the module was opened for. */
export function useMessage({ getStatus, onFailure }: Rules) {
  const msgId = appStore.useStore(({ app }) => String(app.extendParam.msgId ?? ''));
  const { answer: message, ...asked } = useLoad(() => getPushMessage(msgId), { once: true });
  const { answer: time } = useLoad(async () => message && sentAt(message), { about: message, once: true });
  const status = useLoad(async () => message && getStatus(message), { about: message, onFailure: tell });
  // Without a status there is nothing to answer, so the page says what went wrong and offers to try again.
  const { failed, reason, reload } = status.failed && !status.answer ? status : asked;
  return {
    message,
    time,
    status: status.answer,
    refreshStatus: status.reload,
    loading: asked.loading || status.loading,
    failed,
    reason,
    reload,
  };

  function tell(why: unknown): void {
    if (status.answer) onFailure(why);
  }
}

import { useState } from 'react';
import { requireField } from '../../core/cloud/requireField';
import { answerOrFindOut } from '../../core/screen/answerOrFindOut';
import { flagOf, textFor } from '../../core/screen/failures';
import { useTask } from '../../core/screen/useTask';
import { tell, tellFailure } from '../failures';
import { MessageAnswer } from './MessageAnswer';
import type { PushMessage } from './message';
import { useMessage } from './useMessage';

/** What a message asks the user, and the words for it. */
export interface Matter {
  getStatus: (inviteId: string) => Promise<{ status?: string | number } | undefined>;
  answer: (inviteId: string, agree: boolean) => Promise<unknown>;
  accept: { text: string; elementId: string };
  decline: { text: string; elementId: string };
  /** What the user reads once the cloud has taken the answer; a no may need no words. */
  accepted: string;
  declined?: string;
  /** How it ended, by status. */
  outcomes: Record<string, string>;
  /** Why the cloud takes no answer, by flag. */
  refusals: Record<string, string>;
  /** The refusals after which it is over, even if the cloud still calls it open. */
  ends?: readonly string[];
  /** What the user reads of any other failure, in place of its own words. */
  failed?: string;
}

/** What can have become of it. */
const pending = '0';
const agreed = '1';
const declined = '2';
const expired = '3';

/** The message that the module was opened for, with a yes and a no as long as it is open. */
export function AnswerScreen({ matterOf }: { matterOf: (message?: PushMessage) => Matter }) {
  const { asked, time, status } = useMessage((asked) => statusOf(matterOf(asked), asked.inviteId));
  const { busy, run } = useTask();
  const [isOver, setOver] = useState(false);
  const message = asked.answer;
  const matter = matterOf(message);

  const answer = (agree: boolean) => () =>
    run(
      async () => {
        const id = message?.inviteId ?? '';
        await answerOrFindOut(
          matter.answer(id, agree),
          async () => (await statusOf(matter, id)) === (agree ? agreed : declined),
        );
        const said = agree ? matter.accepted : matter.declined;
        if (said) tell(said);
        await status.reload();
      },
      (failure) => {
        tellFailure(failure, textFor(failure, matter.refusals, matter.failed));
        const flag = flagOf(failure);
        if (!flag) return;
        if (matter.ends?.includes(flag)) setOver(true);
        status.reload();
      },
    );

  const now = isOver && status.answer === pending ? expired : status.answer;
  return (
    <MessageAnswer
      loading={asked.loading || status.loading || busy}
      shows={asked}
      message={message}
      time={time}
      unread={status.failed ? status : undefined}
      outcome={matter.outcomes[now ?? '']}
      answers={
        now === pending
          ? [
              { ...matter.accept, onPress: answer(true) },
              { ...matter.decline, onPress: answer(false) },
            ]
          : undefined
      }
    />
  );
}

/** The cloud may tell its number as one. */
const statusOf = async ({ getStatus }: Matter, inviteId = '') =>
  String(requireField(await getStatus(inviteId), 'status').status);

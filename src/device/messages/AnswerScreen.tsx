import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { requireField } from '../../core/cloud/requireField';
import { answerOrFindOut } from '../../core/screen/answerOrFindOut';
import { flagOf, textFor } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { useTask } from '../../core/screen/useTask';
import { appStore } from '../../core/shell/deviceApp';
import { cardRadius } from '../../core/ui/Card';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../components/Button';
import { FailedRow } from '../components/FailedRow';
import { Screen } from '../components/Screen';
import { tell, tellFailure } from '../failures';
import { getPushMessage, type PushMessage, sentAt } from './message';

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
}

/** What can have become of it. */
const pending = '0';
const agreed = '1';
const declined = '2';
const expired = '3';

/** The message that the module was opened for, with a yes and a no as long as it is open. */
export function AnswerScreen({ matterOf }: { matterOf: (message?: PushMessage) => Matter }) {
  const theme = useTheme();
  const msgId = appStore.useStore(({ app }) => String(app.extendParam.msgId ?? ''));
  const asked = useLoad(() => getPushMessage(msgId), { once: true });
  const { answer: message } = asked;
  const { answer: time } = useLoad(async () => message && sentAt(message), { about: message, once: true });
  const matter = matterOf(message);
  const inviteId = message?.inviteId ?? '';
  // An older status may invite to an answer that was given already.
  const status = useLoad(async () => message && getStatus(), { about: message, forgets: true });
  const { busy, run } = useTask();
  const [isOver, setOver] = useState(false);

  /** The cloud may tell its number as one. */
  async function getStatus() {
    return String(requireField(await matter.getStatus(inviteId), 'status').status);
  }

  const answer = (agree: boolean) => () =>
    run(
      async () => {
        await answerOrFindOut(
          matter.answer(inviteId, agree),
          async () => (await getStatus()) === (agree ? agreed : declined),
        );
        const said = agree ? matter.accepted : matter.declined;
        if (said) tell(said);
        await status.reload();
      },
      (failure) => {
        tellFailure(failure, textFor(failure, matter.refusals, undefined));
        const flag = flagOf(failure);
        if (!flag) return;
        if (matter.ends?.includes(flag)) setOver(true);
        status.reload();
      },
    );

  const now = isOver && status.answer === pending ? expired : status.answer;
  const outcome = matter.outcomes[now ?? ''];
  const loading = asked.loading || status.loading || busy;
  return (
    <Screen
      title={message?.title}
      note={time}
      titleFadesIn={false}
      loading={loading}
      shows={asked}
      empty={!message && !loading}
      foot={
        <>
          {now === pending && (
            <>
              <Button onPress={answer(true)} elementId={matter.accept.elementId}>
                {matter.accept.text}
              </Button>
              <Button type="border" onPress={answer(false)} elementId={matter.decline.elementId}>
                {matter.decline.text}
              </Button>
            </>
          )}
          {status.failed && <FailedRow of={status} noDivider style={styles.unread} />}
          {outcome && (
            <View style={styles.outcome}>
              <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: theme.primary }]} />
              <Text color={theme.primary} align="center">
                {outcome}
              </Text>
            </View>
          )}
        </>
      }
    >
      <Text style={styles.content}>{message?.content}</Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: pageMargin, paddingBottom: 40, lineHeight: 24 },
  outcome: { width: 300, maxWidth: '100%', minHeight: 45, justifyContent: 'center', alignSelf: 'center' },
  unread: { borderRadius: cardRadius },
  veil: { borderRadius: 22.5, opacity: 0.12 },
});

import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayBefore } from '../../../../core/language/dates';
import { wasLost } from '../../../../core/screen/failures';
import { useLoad } from '../../../../core/screen/useLoad';
import { useTask } from '../../../../core/screen/useTask';
import { EmptyView } from '../../../../core/ui/EmptyView';
import { loading } from '../../../../core/ui/loading';
import { ListView } from '../../../../device/components/ListView';
import { Screen } from '../../../../device/components/Screen';
import { tellFailure } from '../../../../device/failures';
import { useNews } from '../../ownNotices';
import { usePageWords } from '../../routes';
import { DayStrip } from './DayStrip';
import { MessageRow } from './MessageRow';
import { deleteMessage, type Message, readMessages } from './messages';
import { useReadMarks } from './useReadMarks';

/** What the device has reported, day by day. */
export function MessageList({
  read = readMessages,
}: {
  read?: (day: string) => Promise<Message[] | undefined>;
}) {
  const say = usePageWords();
  /** Nobody chooses today: a page that is left open overnight goes on with the next day. */
  const [chosen, setChosen] = useState<string>();
  const list = useLoad(
    async () => {
      const day = chosen ?? dayBefore(0);
      return { chosen, day, messages: await read(day) };
    },
    { about: chosen },
  );
  const marks = useReadMarks();
  const { run } = useTask();
  useNews(list.reload, { isAlarm: true });

  // Messages belong to their day: another one may still be on its way, or have failed.
  const known = !list.failed && list.answer?.chosen === chosen ? list.answer : undefined;
  const rows = known?.messages ?? [];

  const day = chosen ?? known?.day ?? dayBefore(0);

  function choose(other: string) {
    const isToday = other === dayBefore(0);
    setChosen(isToday ? undefined : other);
    // What stands here may be from before midnight.
    if (isToday && !chosen && other !== day) list.reload();
  }

  const remove = (message: Message) =>
    run(
      async () => {
        await loading.during(deleteMessage(message));
        marks.tellDeleted(message);
        await list.reload();
      },
      (reason) => {
        tellFailure(reason);
        // It may be gone already.
        if (!wasLost(reason)) return list.reload();
      },
    );

  return (
    <Screen noScroll header={{ title: say('message_title') }}>
      <DayStrip day={day} onChoose={choose} />
      <ListView
        data={rows}
        shows={{ ...list, loading: list.loading || (!known && !list.failed) }}
        emptyView={<EmptyView title={say(known?.messages ? 'message_noMessage' : 'message_noRights')} />}
        keyExtractor={({ alarmId }, index) => String(alarmId ?? index)}
        contentContainerStyle={styles.list}
        renderItem={(message) => (
          <MessageRow
            message={message}
            isNew={marks.isNew(message)}
            onRead={() => marks.markRead(message)}
            onRemove={() => remove(message)}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 4, paddingBottom: 40 } });

import { useEffect, useMemo, useState } from 'react';
import { host } from '../../../../core/bridge/operations';
import { storage } from '../../../../core/phone/storage';
import { launchedDevice } from '../../panel';
import type { Message } from './messages';

type Id = NonNullable<Message['alarmId']>;

/** The phone keeps one list for all devices. */
const key = 'ReadMessage';

/** Which messages the user has read, here or on a page of the host's. */
export function useReadMarks() {
  const [read, setRead] = useState<Id[]>();
  const known = useMemo(() => new Set(read?.map(String)), [read]);

  const keep = (ids: Id[]) => {
    setRead(ids);
    storage.save(key, ids).catch(() => undefined);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    readMarks().then(keep);
  }, []);

  /** Not before that is known. */
  const isNew = ({ alarmId }: Message) =>
    read !== undefined && alarmId !== undefined && !known.has(String(alarmId));

  return {
    isNew,

    markRead(message: Message) {
      tellHost({ ...message, hasBeenRead: true });
      if (message.alarmId !== undefined) keep([...(read ?? []), message.alarmId]);
    },

    /** The host counts what is unread. */
    tellDeleted: (message: Message) => tellHost({ ...message, isRead: !isNew(message) }),
  };
}

function tellHost(message: Message & { isRead?: boolean; hasBeenRead?: boolean }) {
  host.noteReadMessage({ ...message, ...launchedDevice() }).catch(() => undefined);
}

/** Either list serves where the other one can't be read. */
async function readMarks() {
  const [own, others] = await Promise.all([
    storage.get<Id[]>(key).catch(() => null),
    host.getReadMessages(launchedDevice()).catch(() => null),
  ]);
  const kept = Array.isArray(own) ? own : [];
  const known = new Set(kept.map(String));
  return [...kept, ...(others?.alarmId ?? []).filter((id) => !known.has(String(id)))];
}

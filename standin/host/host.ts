import { masked } from '../../src/core/cloud/masked';
import { withNulls } from '../cloud/withNulls';
import type { LogEntry } from '../log';
import { parseRequest, type Query } from '../request';
import type { Container, World } from '../world';
import { type HostMemory, learn } from './memory';
import { operations } from './operations';

/** `silent` never answers; everything else is the reply as the host would send it, after `delay` ms. */
export type HostAnswer = { delay?: number } & (
  | { success: boolean; result?: unknown; msg?: string }
  | { silent: true }
);

type BridgeEntry = Extract<LogEntry, { kind: 'bridge' }>;

export function createHost(world: World) {
  let queued: { link: string; answer: HostAnswer }[] = [];
  let memory: HostMemory | undefined;

  return {
    get memory() {
      memory ??= learn(world.cloud.state);
      return memory;
    },

    /** Queues one answer for a link ("*" for any), in place of what the host would say. */
    next(link: string, answer: HostAnswer) {
      queued.push({ link, answer });
    },

    async postNative(request: string, container: Container): Promise<string> {
      const { link, query } = parseRequest(request);
      const entry: BridgeEntry = {
        kind: 'bridge',
        container: container.id,
        link,
        query: masked(query) as Query,
      };
      world.log.push(entry);
      const index = queued.findIndex((next) => next.link === link || next.link === '*');
      const answer = index < 0 ? answerTo(link, query, container) : queued.splice(index, 1)[0].answer;
      const { delay, ...reply } = await answer;
      if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
      entry.reply = masked(reply);
      // Real hosts need not say that they have opened or noted something, so this one never does.
      const isSilent = 'silent' in reply || (reply.success && reply.result === undefined);
      return isSilent ? new Promise(() => undefined) : JSON.stringify(withNulls(reply));
    },

    reset() {
      queued = [];
      memory = undefined;
    },
  };

  async function answerTo(link: string, query: Query, container: Container): Promise<HostAnswer> {
    const operation = operations[link] ?? operations[link.replace(/^\w+:\/\//, '')];
    if (!operation) return { success: false, msg: `The host does not know ${link}` };
    try {
      return { success: true, result: await operation(query, world, container) };
    } catch (reason) {
      return { success: false, msg: reason instanceof Error ? reason.message : String(reason) };
    }
  }
}

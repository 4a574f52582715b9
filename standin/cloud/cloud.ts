/*
 * Stands in for the cloud behind `fetch`. A request's path picks either an answer queued by `next`
 * or the usual way: a check by `refusalOf`, then the handler for that path, working on the shared
 * `state`. Each exchange is logged with masked contents before it is delayed, failed or returned.
 * `reset` brings back the first day between uses.
 */
import type { CloudReply } from '../../src/core/cloud/exchange';
import { masked } from '../../src/core/cloud/masked';
import type { Container, World } from '../world';
import { isNamedRight } from './cameraNames';
import { families } from './families';
import { callsOf, firstDayOf } from './family';
import { Refusal } from './refuse';
import { refusalOf } from './signature';
import { withNulls } from './withNulls';

export type CloudAnswer = { delay?: number } & (
  | (CloudReply & { code: number | string })
  | { status: number; headers?: Record<string, string>; desc?: string }
  | { offline: true }
  /** The cloud does what it is asked, and its answer gets lost on the way. */
  | { lost: true }
  /** What the cloud says of itself, for an answer that only takes its time. */
  | { asUsual: true }
);

export function createCloud(world: World) {
  const calls = callsOf(families);
  let queued: { path: string; answer: CloudAnswer }[] = [];

  const cloud = {
    state: firstDayOf(families),
    /** How far the phone's clock is behind, in ms. */
    clockAhead: 0,

    /** Queues one answer for a path ("*" for any), in place of what the cloud would say. */
    next(path: string, answer: CloudAnswer) {
      queued.push({ path: withoutVersion(path), answer });
    },

    /** Plays the network between a container and the cloud. */
    async fetch(url: string, init: RequestInit, container: Container): Promise<Response> {
      const address = new URL(url).pathname;
      // `/daz/v1/goods.X` becomes `goods.X`, the form in which handlers and queued answers are
      // looked up. `refusalOf` gets the full address.
      const path = withoutVersion(address.replace(/^\/daz\//, ''));
      const body = String(init.body ?? '{}');
      const request = JSON.parse(body);
      const index = queued.findIndex((entry) => entry.path === path || entry.path === '*');
      // A function, so that the handler does not run, and the state stays as it is, when a queued
      // answer takes its place.
      const usual = () =>
        refusalOf(address, body, new Headers(init.headers), new Date(Date.now() + cloud.clockAhead)) ??
        answerTo(path, request.data);
      // Without a match the index is -1 and nothing is removed, which leads to `usual()`. A match
      // is used up; the earliest queued one wins.
      const { delay, ...answer } = queued.splice(index, index < 0 ? 0 : 1)[0]?.answer ?? usual();
      const reply = 'asUsual' in answer ? usual() : answer;
      const entry = { kind: 'cloud' as const, container: container.id, path, request: masked(request) };
      world.log.push({ ...entry, reply: masked(reply) });
      // Runs the handler for its effect on the state and drops what it returns.
      if ('lost' in reply) answerTo(path, request.data);
      // The handler has already run by now, so aborting during the wait does not undo its work.
      if (delay) await passed(delay, init.signal);
      if ('offline' in reply || 'lost' in reply) throw new TypeError('Network request failed');
      if ('status' in reply) return new Response('', reply);
      return Response.json(reply);
    },

    reset() {
      queued = [];
      cloud.state = firstDayOf(families);
      cloud.clockAhead = 0;
    },
  };
  return cloud;

  function answerTo(path: string, params: unknown): CloudAnswer {
    const call = calls[path];
    if (!call) return { code: 10404, desc: `The cloud does not know ${path}` };
    if (!isNamedRight(path, params)) return { code: 12100, desc: 'The cloud does not know this camera' };
    try {
      // Handlers take their parameters apart, so absent ones become an empty object. `cloud.state`
      // is read at each call because `reset` replaces it.
      return { code: 10000, data: withNulls(call((params ?? {}) as never, cloud.state, world)) };
    } catch (reason) {
      if (reason instanceof Refusal) return reason.reply;
      // Anything but a refusal is a mistake in a handler and must surface, not pass for an answer.
      throw reason;
    }
  }
}

const withoutVersion = (path: string) => path.replace(/^\/?v1\//, '');

function passed(delay: number, signal?: AbortSignal | null) {
  return new Promise<void>((resolve, reject) => {
    const timer = setTimeout(resolve, delay);
    signal?.addEventListener('abort', () => {
      clearTimeout(timer);
      reject(signal.reason);
    });
  });
}

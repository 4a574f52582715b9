import { masked } from '../cloud/masked';
import { record } from '../shell/record';
import { track } from './track';
import { watchUncaught } from './uncaught';

let isWatching = false;

/** From now on, failures that nobody caught are reported too, for as long as the module lives. */
export function reportUncaught() {
  if (isWatching || !record().reportsErrorsAs) return;
  isWatching = true;
  watchUncaught({
    error: reportError,
    rejection: (reason) =>
      report('promise', {
        module: record().reportsErrorsAs,
        error_message: inWords(reason),
        error_line: 'null',
        error_column: 'null',
        ...placeOf(reason),
      }),
  });
}

/**
 * Screens catch whatever fails, and mostly that is the network or the cloud. A mistake in our own code must not pass for
 * that, so it is logged and reported.
 */
export function noteMistake(reason: unknown) {
  if (!(reason instanceof TypeError || reason instanceof ReferenceError || reason instanceof RangeError))
    return;
  // biome-ignore lint/suspicious/noConsole: where developers look, and the walks
  console.error(reason);
  reportError(reason);
}

/** What failed on its own, outside of any screen. */
export const reportError = (error: unknown) =>
  report('global', { error_message: messageOf(error), ...placeOf(error) });

/** A screen that could not be drawn. Its line and column are those of a bundle, whose name the message ends with. */
export function reportDrawing(error: unknown) {
  const place = placeOf(error);
  const file = String(Object(error).stack).match(/[\w.-]+\.\w+(?=:\d+:\d+)/)?.[0];
  const error_message = file ? `${error} (${file})` : String(error);
  report(place ? 'component-js' : 'component-native', { error_message, ...place });
}

function report(error_type: string, details: object) {
  const { reportsErrorsAs } = record();
  if (!reportsErrorsAs) return;
  const module = 'module' in details ? undefined : { error_module_tq: reportsErrorsAs };
  track({ timestamp: Date.now(), event_id: 'f_error_msg_report', error_type, ...module, ...details });
}

/** Line and column of where it happened, when the runtime knows. */
function placeOf(error: unknown) {
  const [, error_line, error_column] = String(Object(error).stack).match(/:(\d+):(\d+)/) ?? [];
  return error_line ? { error_line: Number(error_line), error_column: Number(error_column) } : undefined;
}

const messageOf = (error: unknown) => String(Object(error).message ?? error);

/** What a call rejects with may hold its whole request, and the secrets in it. */
export const inWords = (reason: unknown) =>
  reason instanceof Error
    ? `${reason.name}: ${reason.message}`
    : (JSON.stringify(masked(reason, 'message')) ?? String(reason));

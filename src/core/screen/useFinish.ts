import { useGoBack } from './useGoBack';
import { useMoveOn } from './useMoveOn';
import { type IsMeant, type OnFailure, useTask } from './useTask';

/**
 * The write that a page is for. Once it is done the page is left, by `leave` or one page back. A write that gives `false`
 * is not done yet.
 */
export function useFinish(leave?: () => void) {
  const goBack = useGoBack();
  const moveOn = useMoveOn();
  const { busy, run } = useTask();
  return {
    busy,
    finish: (write: () => Promise<unknown>, onFailure: OnFailure, isMeant?: IsMeant) =>
      run(
        async () => {
          if ((await write()) !== false) moveOn(leave ?? goBack);
        },
        onFailure,
        isMeant,
      ),
  };
}

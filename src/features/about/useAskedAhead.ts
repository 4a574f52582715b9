import { useLoad } from '../../core/screen/useLoad';
import { useTask } from '../../core/screen/useTask';
import { loading } from '../../core/ui/loading';
import { tellFailure } from '../../device/failures';

/**
 * Asks the cloud as soon as the screen opens. What comes back acts on the answer when the user wants it: a question
 * without an answer by then is asked again.
 */
export function useAskedAhead<Answer>(question: () => Promise<Answer>) {
  const { answer } = useLoad(question, { once: true });
  const { ask } = useTask();
  return (act: (answer: Answer) => unknown) =>
    ask(async () => act(answer ?? (await loading.during(question()))), tellFailure);
}

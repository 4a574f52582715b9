import { useEffect, useState } from 'react';
import { t } from '../language/commonTexts';
import { toast } from '../ui/toast';

/**
 * A question that a write follows, such as whether the terms of a sale are accepted. It is `about` what the screen shows
 * when it is asked. Once that is something else the question closes, and an answer can't mean what nobody has seen.
 */
export function useQuestion<Press>(about: unknown) {
  const now = JSON.stringify(about);
  const [question, setQuestion] = useState<{ about: string; press: Press }>();
  const isOutdated = question !== undefined && question.about !== now;

  useEffect(() => {
    if (!isOutdated) return;
    setQuestion(undefined);
    toast.info(t('common_changed'), 3);
  }, [isOutdated]);

  return {
    /** What was pressed, while its question is open. */
    asked: isOutdated ? undefined : question?.press,
    ask: (press: Press) => setQuestion({ about: now, press }),
    close: () => setQuestion(undefined),
  };
}

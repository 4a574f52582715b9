import { Fragment } from 'react';
import { Divider } from '../../../core/ui/Divider';
import { pageMargin, useWindow } from '../../../core/ui/window';
import { RichText } from '../../../service/components/RichText';
import { Question } from '../../plans/introduction/Question';
import type { Question as Asked } from '../../plans/records';

/** What people ask, with the cloud's answers. They stand on a card. */
export function AskedQuestions({ questions }: { questions: readonly Asked[] }) {
  const { width } = useWindow();
  return questions.map(({ question, answer }, index) => (
    <Fragment key={question}>
      {index > 0 && <Divider />}
      <Question question={question} elementId="Glintra_FAQ_expandItem_995505">
        {answer ? <RichText html={answer} width={width - 4 * pageMargin} /> : null}
      </Question>
    </Fragment>
  ));
}

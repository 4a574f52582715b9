import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sendScreenView } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { Card } from '../../../core/ui/Card';
import { pageMargin } from '../../../core/ui/window';
import { Screen } from '../../../service/components/Screen';
import { planStore, useKeptPlans } from '../../plans/planCache';
import { useTexts } from '../texts';
import { AskedQuestions } from './AskedQuestions';

/** Everything that people ask about snapshots. */
export function Questions() {
  const t = useTexts();
  const questions = useKeptPlans((kept) => kept.questions);
  const isEmpty = questions.length === 0;
  const reading = useLoad(async () => {
    if (isEmpty) await planStore.dispatch.planCache.loadQuestions();
    return true;
  });
  useEffect(() => sendScreenView({ v_screen_name: 'vFAQ' }), []);
  return (
    <Screen
      header={{ title: t('service.introduce.faq') }}
      shows={{ ...reading, answer: !isEmpty || reading.answer }}
      empty={isEmpty}
    >
      <Card style={styles.card}>
        <AskedQuestions questions={questions} />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: pageMargin, marginVertical: 12 } });

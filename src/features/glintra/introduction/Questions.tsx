import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sendScreenView } from '../../../core/reports/analytics';
import { Card } from '../../../core/ui/Card';
import { pageMargin } from '../../../core/ui/window';
import { Screen } from '../../../service/components/Screen';
import { useNeeded } from '../../plans/planCache';
import { useTexts } from '../texts';
import { AskedQuestions } from './AskedQuestions';

/** Everything that people ask about snapshots. */
export function Questions() {
  const t = useTexts();
  const reading = useNeeded('questions');
  const { answer: questions } = reading;
  useEffect(() => sendScreenView({ v_screen_name: 'vFAQ' }), []);
  return (
    <Screen
      header={{ title: t('service.introduce.faq') }}
      shows={{ ...reading, answer: questions[0] }}
      empty={questions.length === 0}
    >
      <Card style={styles.card}>
        <AskedQuestions questions={questions} />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: pageMargin, marginVertical: 12 } });

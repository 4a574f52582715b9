/*
 * Puts the volume slider and the list of voices on one page. Each part fetches its own values and
 * shows its own failures, so one can be used while the other is still loading.
 */
import { StyleSheet } from 'react-native';
import { Card } from '../../../../core/ui/Card';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { DevicePage } from '../../page/DevicePage';
import { usePageWords } from '../../routes';
import { Voices } from './Voices';
import { Volume } from './Volume';

export function VoicePage() {
  const say = usePageWords();
  return (
    <DevicePage scrollViewProps={{ contentContainerStyle: styles.page }}>
      <PageTitle>{say('voice_volume')}</PageTitle>
      <Card style={styles.volume}>
        <Volume />
      </Card>
      <Voices />
    </DevicePage>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  volume: { padding: 16, marginBottom: 24 },
});

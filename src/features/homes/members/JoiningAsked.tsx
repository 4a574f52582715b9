import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Screen } from '../../../device/components/Screen';
import { useTexts } from '../texts';

/** The owner has the request now; the user is let in when they agree. */
export function JoiningAsked() {
  const t = useTexts();
  return (
    <Screen noScroll>
      <View style={styles.page}>
        <Image name="applySuccess" size={120} fit="contain" fallback={<Icon name="success" size={74} />} />
        <Text size={22} bold align="center" role="heading">
          {t('joinFamily:home_manage_join_home_has_sent')}
        </Text>
        <Text size={14} align="center" dim style={styles.tip}>
          {t('joinFamily:home_manage_join_home_has_sent_tips')}
        </Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 14, paddingHorizontal: 32, paddingTop: 72 },
  tip: { lineHeight: 20 },
});

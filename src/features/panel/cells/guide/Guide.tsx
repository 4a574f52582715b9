import { StyleSheet, View } from 'react-native';
import { useGoBack } from '../../../../core/screen/useGoBack';
import { Carousel } from '../../../../core/ui/Carousel';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { useWindow } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { Screen } from '../../../../device/components/Screen';
import { usePageWords } from '../../routes';
import { GuidePicture } from './GuidePicture';
import { guidePictures } from './guidePictures';

/** How the robot is used, on four pages. */
export function Guide() {
  const say = usePageWords();
  const theme = useTheme();
  const goBack = useGoBack();
  const { width } = useWindow();
  const last = guidePictures.length - 1;
  return (
    <Screen
      color={theme.surface}
      header={{
        background: theme.surface,
        right: (
          <Text size={14} color={theme.primary} onPress={goBack}>
            {say('guild_skip')}
          </Text>
        ),
      }}
      scrollViewProps={{ contentContainerStyle: styles.guide }}
    >
      <Carousel
        data={guidePictures}
        width={width}
        renderItem={(_, index) => (
          <View style={styles.page}>
            <GuidePicture page={index} width={width - 2 * margin} />
            <Text size={23} bold role="heading" style={styles.title}>
              {say(`guild_title${index + 1}`)}
            </Text>
            <Text size={14} dim style={styles.text}>
              {say(`guild_content${index + 1}`)}
            </Text>
          </View>
        )}
      >
        {(shown, turnTo) => (
          <Button onPress={() => (shown < last ? turnTo(shown + 1) : goBack())} style={styles.next}>
            {say('guild_next')}
          </Button>
        )}
      </Carousel>
    </Screen>
  );
}

const margin = 25;

const styles = StyleSheet.create({
  guide: { paddingVertical: 20 },
  page: { paddingHorizontal: margin, paddingBottom: 12, gap: 16 },
  title: { lineHeight: 30 },
  text: { lineHeight: 21 },
  next: { marginHorizontal: margin, marginTop: 20 },
});

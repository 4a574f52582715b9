import { ScrollView, StyleSheet } from 'react-native';
import { useGoBack } from '../../../../core/screen/useGoBack';
import { Carousel } from '../../../../core/ui/Carousel';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { headerHeight, useWindow } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { Screen } from '../../../../device/components/Screen';
import { usePageWords } from '../../routes';
import { GuidePicture } from './GuidePicture';
import { guidePictures } from './guidePictures';

const dotsHeight = 26;

/** How the robot is used, on four pages. */
export function Guide() {
  const say = usePageWords();
  const theme = useTheme();
  const goBack = useGoBack();
  const { width, height, top, bottom } = useWindow();
  return (
    <Screen
      noScroll
      color={theme.surface}
      header={{
        background: theme.surface,
        right: (
          <Text size={14} color={theme.primary} onPress={goBack} hitSlop={12}>
            {say('guild_skip')}
          </Text>
        ),
      }}
    >
      <Carousel
        data={guidePictures}
        width={width}
        renderItem={(_, index, turnTo) => (
          <ScrollView
            style={{ height: height - headerHeight - top - bottom - dotsHeight }}
            contentContainerStyle={styles.page}
          >
            <GuidePicture page={index} width={width - 2 * margin} />
            <Text size={23} bold role="heading" style={styles.title}>
              {say(`guild_title${index + 1}`)}
            </Text>
            <Text size={14} color={theme.subText} style={styles.text}>
              {say(`guild_content${index + 1}`)}
            </Text>
            <Button onPress={index < guidePictures.length - 1 ? () => turnTo(index + 1) : goBack}>
              {say('guild_next')}
            </Button>
          </ScrollView>
        )}
      />
    </Screen>
  );
}

const margin = 25;

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: margin, paddingVertical: 20, gap: 16 },
  title: { lineHeight: 30 },
  text: { flexGrow: 1, lineHeight: 21 },
});

import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { sendScreenClick, sendVideoPlayResult, sendViewRenderStamp } from '../../../core/shell/analytics';
import { Card } from '../../../core/ui/Card';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { pageMargin, useWindow } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Film } from '../../../service/components/Film';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../../plans/BlockTitle';
import { planStore, useKeptPlans } from '../../plans/planCache';

const screenName = 'vIntroduce';

/** What protection is in a few words, and in a film. */
export function Slogan() {
  const t = useTexts();
  const { width } = useWindow();
  const video = useKeptPlans((kept) => kept.video);
  useLoad(planStore.dispatch.planCache.loadVideo, { once: true });
  const filmWidth = width - 2 * (pageMargin + padding);
  return (
    <Card onLayout={() => sendViewRenderStamp('IntroduceRender')} style={styles.card}>
      <Image name="bg_slogan" mirrors fallback={null} style={styles.picture} />
      <BlockTitle>{t('service.introduce.title')}</BlockTitle>
      <Text size={14} color={colors.tip} style={styles.words}>
        {t('service.introduce.content')}
      </Text>
      {video?.source && (
        <View style={styles.film}>
          <Film
            {...video}
            width={filmWidth}
            height={(filmWidth * 388) / 690}
            onPlay={() =>
              sendScreenClick({ v_element_id: `${screenName}_videoPlay`, v_screen_name: screenName })
            }
            onStop={(seconds) =>
              sendVideoPlayResult({
                v_screen_name: screenName,
                v_introduce_video_play_time: seconds,
                v_video_type: video.source,
              })
            }
            elementId="inspectionStrategy_index_videoPlay_bb04eb"
          />
        </View>
      )}
    </Card>
  );
}

const padding = 16;

const styles = StyleSheet.create({
  card: { padding, gap: 8 },
  picture: { position: 'absolute', top: 0, end: 0, width: 219, height: 147, opacity: 0.6 },
  words: { lineHeight: 20 },
  film: { marginTop: 8 },
});

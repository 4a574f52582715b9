/*
 * Shows the slogan's card and, once the plan store holds a video with a source, a film inside it.
 * The component asks the store to load the video and reads it from there, so the two calls meet
 * only in the store. Starting the film and stopping it are each reported, the latter with the
 * seconds that Film hands over.
 */
import { StyleSheet, View } from 'react-native';
import { sendScreenClick, sendVideoPlayResult } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { pageMargin, useWindow } from '../../../core/ui/window';
import { Film } from '../../../service/components/Film';
import { useTexts } from '../../../service/texts';
import { SloganCard, sloganPadding } from '../../plans/introduction/SloganCard';
import { planStore, useKeptPlans } from '../../plans/planCache';

/**
 * Also the beginning of the element id for a started film, "vIntroduce_videoPlay".
 */
const screenName = 'vIntroduce';

/** What protection is in a few words, and in a film. */
export function Slogan() {
  const t = useTexts();
  const { width } = useWindow();
  const video = useKeptPlans((kept) => kept.video);
  // The result is not used here: the film appears through the store, and without a video the card
  // shows its texts alone.
  useLoad(() => planStore.dispatch.planCache.load('video'), { once: true });
  // Margin and padding are taken off on both sides. Were they 30 together, a window of 405 would
  // leave 345, and the height of 388 to 690 would come to 194.
  const filmWidth = width - 2 * (pageMargin + sloganPadding);
  // The video's own fields are spread first, so the size and the handlers given after them win
  // over fields of the same name.
  return (
    <SloganCard
      picture="bg_slogan"
      title={t('service.introduce.title')}
      text={t('service.introduce.content')}
    >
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
    </SloganCard>
  );
}

const styles = StyleSheet.create({ film: { marginTop: 8 } });

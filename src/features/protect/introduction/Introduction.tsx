/*
 * Sets the introduction's blocks on a screen with a bar for buying at its foot. The bar gets the
 * camera together with a flag from the route, and the same screen name under which the visit is
 * reported.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenView } from '../../../core/shell/analytics';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { BuyBar } from '../../plans/BuyBar';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { IntroductionBlocks } from './IntroductionBlocks';

/**
 * `Slogan.tsx` holds the same name in a constant of its own, so a change here has to be made there
 * as well.
 */
const screenName = 'vIntroduce';

/** What protection is, for somebody who may not have it. */
export function Introduction() {
  const t = useTexts();
  const { velkaroPaasFlag } = useParams<'QuvoProtectServiceIntroduce'>();
  // The route's flag comes last and so replaces one that the camera carries, even when the route
  // has none.
  const camera = { ...useCamera(), velkaroPaasFlag };
  // The empty list makes this run when the screen is mounted, not at each render.
  useEffect(() => sendScreenView({ v_screen_name: screenName }), []);
  return (
    <Screen
      header={{ title: t('page.title.common') }}
      foot={<BuyBar at="service" camera={camera} screenName={screenName} />}
    >
      <View style={styles.blocks}>
        <IntroductionBlocks />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 12, paddingTop: 12, paddingBottom: 32 } });

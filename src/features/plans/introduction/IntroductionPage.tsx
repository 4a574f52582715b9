import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenView } from '../../../core/reports/analytics';
import { useFirstScreen } from '../../../core/reports/firstScreen';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { idOf, product } from '../product';
import { useParams } from '../routes';
import { BuyBar } from '../toShop/BuyBar';
import { useCamera } from '../useCamera';
import { say } from '../words';

const screenName = 'vIntroduce';

/** What a service is, for somebody who may not have it. */
export function IntroductionPage() {
  useTexts();
  const { velkaroPaasFlag } = useParams<'introduction'>();
  const { About, routes } = product();
  const camera = { ...useCamera(), velkaroPaasFlag };
  useFirstScreen(routes.introduction);
  useEffect(() => sendScreenView({ v_screen_name: screenName }), []);
  return (
    <Screen
      header={{ title: say('name') }}
      foot={
        <BuyBar
          at="service"
          camera={camera}
          screenName={screenName}
          subscribeId={idOf('introduction.subscribe')}
        />
      }
    >
      <View style={styles.blocks}>
        <About />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 12, paddingTop: 12, paddingBottom: 32 } });

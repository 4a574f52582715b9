import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTask } from '../../../core/screen/useTask';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { useWindow } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { serviceApi } from './serviceApi';

/** Tells once that the user's plans bring more than before. */
export function NewRight() {
  const t = useTexts();
  const { height } = useWindow();
  const { busy, run } = useTask();
  const [visible, setVisible] = useState(false);

  useEffect(() => {
    serviceApi.hasNewRight().then(setVisible, () => undefined);
  }, []);

  const close = () =>
    run(async () => {
      await serviceApi.readNewRight();
      setVisible(false);
    }, tellFailure);

  return (
    <Popup visible={visible} noClose title={t('commont.tip.text')} onClose={close}>
      <ScrollView style={{ maxHeight: height * 0.6 }}>
        <Text size={15} color={colors.text} style={styles.words}>
          {t('upgrade.newequity.subtitle')}
        </Text>
        <Image name="pic_xunjianjieshao-min.png" fit="contain" fallback={null} style={styles.picture} />
        <View style={styles.box}>
          <Text size={16} bold role="heading" color={colors.text}>
            {t('inspection.home.title')}
          </Text>
          <Text size={14} color={colors.tip} style={styles.words}>
            {t('upgrade.newequity.content')}
          </Text>
        </View>
      </ScrollView>
      <Button busy={busy} onPress={close} style={styles.button}>
        {t('button.ok')}
      </Button>
    </Popup>
  );
}

const styles = StyleSheet.create({
  words: { lineHeight: 21 },
  picture: { width: '100%', height: 170, marginVertical: 12 },
  box: { gap: 8, borderRadius: 10, padding: 14, backgroundColor: colors.tertiaryBg },
  button: { marginTop: 16 },
});

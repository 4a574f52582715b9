import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInFront } from '../../../core/screen/useInFront';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { useWindow } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { useTexts } from '../../../service/texts';
import { serviceApi } from './serviceApi';

/** Tells once that the user's plans bring more than before. */
export function NewRight() {
  const t = useTexts();
  const { height } = useWindow();
  const isInFront = useIsFocused();
  const [isNew, setNew] = useState(false);
  const [isRead, setRead] = useState(false);
  const close = () => setRead(true);

  useEffect(() => {
    serviceApi.hasNewRight().then(setNew, () => undefined);
  }, []);

  // Where the cloud does not take note, it is told again when the user comes back.
  useInFront(() => {
    if (isNew && isRead)
      serviceApi.readNewRight().then(
        () => setNew(false),
        () => undefined,
      );
    return undefined;
  }, isRead);

  return (
    <Popup visible={isNew && !isRead && isInFront} noClose title={t('commont.tip.text')} onClose={close}>
      <ScrollView style={{ maxHeight: height * 0.6 }}>
        <Text size={15} style={styles.words}>
          {t('upgrade.newequity.subtitle')}
        </Text>
        <Image name="pic_xunjianjieshao-min" fit="contain" fallback={null} style={styles.picture} />
        <View style={styles.box}>
          <Text bold role="heading">
            {t('inspection.home.title')}
          </Text>
          <Text size={14} color={colors.tip} style={styles.words}>
            {t('upgrade.newequity.content')}
          </Text>
        </View>
      </ScrollView>
      <Button onPress={close} style={styles.button}>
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

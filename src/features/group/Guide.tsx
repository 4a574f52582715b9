import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { storage } from '../../core/phone/storage';
import { Sheet } from '../../core/ui/Sheet';
import { Text } from '../../core/ui/Text';
import { useWindow } from '../../core/ui/window';
import { Button } from '../../device/components/Button';
import { useTexts } from './texts';

const seen = 'firstEnter';

/** The guide opens by itself until it has been closed once. */
export function useGuide(isReady: boolean) {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    if (!isReady) return;
    storage.get(seen).then(
      (wasSeen) => setVisible(!wasSeen),
      () => undefined,
    );
  }, [isReady]);
  return {
    visible,
    open: () => setVisible(true),
    close() {
      setVisible(false);
      storage.save(seen, true).catch(() => undefined);
    },
  };
}

/** How lamps behave that cannot all do the same. */
export function Guide({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const t = useTexts();
  const { height } = useWindow();
  return (
    <Sheet visible={visible} onClose={onClose} maskCloses label={t('groupControl:help')} style={styles.sheet}>
      <ScrollView style={{ maxHeight: height * 0.65 }} contentContainerStyle={styles.answers}>
        <Answer title={t('groupControl:noActionTipTitle')} text={t('groupControl:noActionTipDescription')} />
        <Answer title={t('groupControl:offlineTipTitle')} text={t('groupControl:offlineTipDescription')} />
      </ScrollView>
      <Button onPress={onClose} style={styles.button}>
        {t('groupControl:ok')}
      </Button>
    </Sheet>
  );
}

function Answer({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.answer}>
      <Text role="heading" bold>
        {title}
      </Text>
      <Text size={14} dim style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { padding: 20, gap: 20 },
  answers: { gap: 20 },
  answer: { gap: 6 },
  text: { lineHeight: 21 },
  button: { borderRadius: 22 },
});

import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { daysIn } from '../../../core/language/dates';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { useTexts } from '../../../service/texts';
import { idOf } from '../product';
import type { ForSale } from '../shop/forSale';
import { OfferOption } from '../shop/OfferOption';
import { AfterTrial } from './AfterTrial';
import type { Trial } from './trial';

/** A longer trial with a subscription behind it, or the free days alone. */
export function TrialChoice({
  visible,
  trial,
  subscription,
  onClose,
  onChoose,
}: {
  visible: boolean;
  trial: Trial;
  subscription: ForSale;
  onClose: () => void;
  onChoose: (alone: boolean) => void;
}) {
  const t = useTexts();
  const [alone, setAlone] = useState(false);
  const option = (isAlone: boolean, words: string) => ({
    level: isAlone ? trial.level : subscription.level,
    chosen: alone === isAlone,
    onPress: () => setAlone(isAlone),
    words,
  });
  return (
    <Popup
      visible={visible}
      title={t('cloudStorageDetail.strategyCard.selectFreeTrial')}
      onClose={onClose}
      closeId={idOf('trial.close')}
      style={styles.options}
    >
      <Option
        {...option(false, t('storageStrategy.card.title1', { number: daysIn(trial.serviceTime) }))}
        elementId={idOf('trial.bound')}
      >
        <AfterTrial trial={trial} subscription={subscription} />
      </Option>
      <Option
        {...option(true, t('storageStrategy.card.title2', { number: trial.days }))}
        elementId={idOf('trial.alone')}
      />
      <Button onPress={() => onChoose(alone)} elementId={idOf('trial.take')}>
        {t('button.enablePlan')}
      </Button>
    </Popup>
  );
}

function Option({
  words,
  children,
  ...option
}: Omit<Parameters<typeof OfferOption>[0], 'children'> & { words: string; children?: ReactNode }) {
  return (
    <OfferOption {...option} style={styles.option}>
      <View style={styles.line}>
        <Text size={15} bold style={styles.words}>
          {words}
        </Text>
        <Icon name={option.chosen ? 'checked' : 'unchecked'} size={22} />
      </View>
      {children}
    </OfferOption>
  );
}

const styles = StyleSheet.create({
  options: { gap: 12 },
  option: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, lineHeight: 21 },
});

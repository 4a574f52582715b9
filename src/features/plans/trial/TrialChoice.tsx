import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { daysIn } from '../../../core/language/dates';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { useTexts } from '../../../service/texts';
import { idOf } from '../product';
import { OfferOption } from '../shop/OfferOption';
import { AfterTrial } from './AfterTrial';
import type { BoundTrial } from './trial';

/** A longer trial with a subscription behind it, or the free days alone. */
export function TrialChoice({
  visible,
  trial,
  onClose,
  onChoose,
}: {
  visible: boolean;
  trial: BoundTrial;
  onClose: () => void;
  onChoose: (choice: 'bound' | 'alone') => void;
}) {
  const t = useTexts();
  const [chosen, setChosen] = useState<'bound' | 'alone'>('bound');
  const options = [
    {
      name: 'bound',
      level: trial.subscription.level,
      words: t('storageStrategy.card.title1', { number: daysIn(trial.serviceTime) }),
    },
    { name: 'alone', level: trial.level, words: t('storageStrategy.card.title2', { number: trial.days }) },
  ] as const;
  return (
    <Popup
      visible={visible}
      title={t('cloudStorageDetail.strategyCard.selectFreeTrial')}
      onClose={onClose}
      closeId={idOf('trial.close')}
      style={styles.options}
    >
      {options.map(({ name, level, words }) => (
        <OfferOption
          key={name}
          level={level}
          chosen={chosen === name}
          onPress={() => setChosen(name)}
          elementId={idOf(`trial.${name}`)}
          style={styles.option}
        >
          <View style={styles.line}>
            <Text size={15} bold style={styles.words}>
              {words}
            </Text>
            <Icon name={chosen === name ? 'checked' : 'unchecked'} size={22} />
          </View>
          {name === 'bound' && <AfterTrial trial={trial} />}
        </OfferOption>
      ))}
      <Button onPress={() => onChoose(chosen)} elementId={idOf('trial.take')}>
        {t('button.enablePlan')}
      </Button>
    </Popup>
  );
}

const styles = StyleSheet.create({
  options: { gap: 12 },
  option: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, lineHeight: 21 },
});

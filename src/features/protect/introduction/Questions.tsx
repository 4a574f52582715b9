/*
 * Shows a card with two questions that fold open and a link to the rest. Each Question keeps its
 * own open state, so opening one does not close the other, and the card itself holds no state. On
 * a test host the card also ends with the version under which the app reports.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { record } from '../../../core/shell/record';
import { serviceConfig } from '../../../core/shell/serviceConfig';
import { Card } from '../../../core/ui/Card';
import { Divider } from '../../../core/ui/Divider';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../../plans/BlockTitle';
import { openQuestions } from './openQuestions';

/** What most people ask first, and the way to everything else. */
export function Questions() {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <BlockTitle>{t('service.introduce.faq')}</BlockTitle>
      <Question question={t('faq.1.question')} elementId="QuvoProtectIntroduce_faq1_e73230">
        {t('faq.1.answer')}
      </Question>
      <Divider />
      <Question question={t('faq.2.question')} elementId="QuvoProtectIntroduce_faq2_2acf85">
        {t('faq.2.answer')}
      </Question>
      <Touchable
        onPress={openQuestions}
        elementId="QuvoProtectIntroduce_faq_88eb18"
        hitSlop={8}
        style={styles.more}
      >
        <Text size={14} bold color={colors.serviceStatusNone}>
          {t('service.more.faq')}
        </Text>
        <Icon name="next" size={16} color={colors.serviceStatusNone} />
      </Touchable>
      {serviceConfig.onTestHost && (
        <Text size={12} color={colors.subText} align="end">{`v${record().reportsAs.version}`}</Text>
      )}
    </Card>
  );
}

/**
 * A press on the heading turns the state over, and the arrow, aria-expanded and the answer all
 * follow from it. A closed answer is not rendered at all, rather than hidden.
 */
function Question({
  question,
  elementId,
  children,
}: {
  question: string;
  elementId: string;
  /**
   * The answer is put straight into a Text, so it has to be a plain string.
   */
  children: string;
}) {
  // Closed at first, and closed again whenever the card is mounted anew, since the state is kept
  // nowhere else.
  const [open, setOpen] = useState(false);
  return (
    <View>
      <Touchable
        onPress={() => setOpen(!open)}
        throttle={false}
        aria-expanded={open}
        elementId={elementId}
        style={styles.question}
      >
        <Text size={14} bold color={colors.text} style={styles.words}>
          {question}
        </Text>
        <Icon name={open ? 'up' : 'down'} size={20} />
      </Touchable>
      {open && (
        <Text size={14} color={colors.tip} style={styles.answer}>
          {children}
        </Text>
      )}
    </View>
  );
}

/**
 * The question's words take all the width that the arrow leaves, so a long question wraps instead
 * of pushing the arrow out. The link is aligned to the start, which keeps it as wide as its
 * content and not as the card.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1, lineHeight: 20 },
  answer: { lineHeight: 20, paddingBottom: 8 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, minHeight: 32 },
});

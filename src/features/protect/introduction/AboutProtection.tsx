/*
 * Fills the shared introduction layout with the slogan and a card of two questions with their
 * answers. The texts are looked up in the component and handed down as plain strings, and Answer
 * only gives them their look. The card's way to more questions reports a screen view and then
 * opens the page for them.
 */
import { sendScreenView } from '../../../core/reports/analytics';
import { Divider } from '../../../core/ui/Divider';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { IntroductionBlocks } from '../../plans/introduction/IntroductionBlocks';
import { Question } from '../../plans/introduction/Question';
import { QuestionsCard } from '../../plans/introduction/QuestionsCard';
import { openPlansPage } from '../../plans/openPlansPage';
import { Slogan } from './Slogan';

/** What protection is, what its levels give, and what people ask about it. */
export function AboutProtection() {
  const t = useTexts();
  return (
    <IntroductionBlocks
      slogan={<Slogan />}
      questions={
        <QuestionsCard onMore={openQuestions} moreId="QuvoProtectIntroduce_faq_88eb18">
          <Question question={t('faq.1.question')} elementId="QuvoProtectIntroduce_faq1_e73230">
            <Answer>{t('faq.1.answer')}</Answer>
          </Question>
          <Divider />
          <Question question={t('faq.2.question')} elementId="QuvoProtectIntroduce_faq2_2acf85">
            <Answer>{t('faq.2.answer')}</Answer>
          </Question>
        </QuestionsCard>
      }
    />
  );
}

/** Everything else that people ask stands on a page of the cloud's. */
function openQuestions() {
  // Opening that page is reported here, under a screen name of its own, before the page is asked
  // for.
  sendScreenView({ v_screen_name: 'vFAQ' });
  // The result is handed back, so the card that calls this through onMore receives it too.
  return openPlansPage('faq');
}

/**
 * Takes nothing but a string, so an answer with elements inside it does not pass the type check.
 */
function Answer({ children }: { children: string }) {
  return (
    <Text size={14} color={colors.tip} style={{ lineHeight: 20 }}>
      {children}
    </Text>
  );
}

import { IntroductionBlocks } from '../../plans/introduction/IntroductionBlocks';
import { QuestionsCard } from '../../plans/introduction/QuestionsCard';
import { SloganCard } from '../../plans/introduction/SloganCard';
import { useNeeded } from '../../plans/planCache';
import { useNavigation } from '../routes';
import { useTexts } from '../texts';
import { AskedQuestions } from './AskedQuestions';

/** What it means that the cloud keeps snapshots, and what each level gives. */
export function AboutSnapshots() {
  const t = useTexts();
  const { push } = useNavigation();
  const { answer: questions } = useNeeded('questions');
  return (
    <IntroductionBlocks
      slogan={
        <SloganCard
          picture="bg_slogan"
          title={t('play_glintra_guidance_popup_slogan')}
          text={t('glintra_introduction_benefits_txt')}
        />
      }
      questions={
        <QuestionsCard onMore={() => push('FAQ')} moreId="Glintra_Introduction_faqMore_e13230">
          <AskedQuestions questions={questions.slice(0, 2)} />
        </QuestionsCard>
      }
    />
  );
}

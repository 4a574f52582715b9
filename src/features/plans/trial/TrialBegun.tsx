import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLookAfter } from '../../../core/screen/useLookAfter';
import { Card } from '../../../core/ui/Card';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { CameraHead } from '../camera/CameraHead';
import { PlanCard, type PlanCardProps } from '../PlanCard';
import { idOf } from '../product';
import type { CameraService } from '../records';
import { SuccessTitle } from '../result/SuccessTitle';

type ShownPlan = Pick<PlanCardProps, 'level' | 'title' | 'marks' | 'lines'>;

/** What follows a trial. */
export interface NextPlan extends ShownPlan {
  /** Days until then. */
  after: number;
  /** The day when it is paid for the first time. */
  at: string;
}

/** A free plan has begun: for which camera, what it is, and what follows it. */
export function TrialBegun({
  title,
  headline,
  camera,
  trial,
  next,
  isLate,
  onRetry,
  onLook,
  foot,
  children,
}: {
  title: string;
  headline: string;
  /** None where the plan waits for one. */
  camera?: CameraService['deviceInfo'];
  trial?: ShownPlan;
  next: readonly NextPlan[];
  /** The cloud has no plan to show yet. */
  isLate: boolean;
  onRetry: () => void;
  /** Asks for a late plan now and again, without a word. */
  onLook: () => Promise<unknown>;
  foot: ReactNode;
  children?: ReactNode;
}) {
  const t = useTexts();
  useLookAfter(!trial && isLate ? onLook : undefined);
  return (
    <Screen header={{ title }} scrollViewProps={{ contentContainerStyle: styles.page }} foot={foot}>
      <SuccessTitle>{headline}</SuccessTitle>
      {camera && (
        <Card>
          <CameraHead device={camera} />
        </Card>
      )}
      <Card style={styles.card}>
        {trial && (
          <>
            <Pill>{t('result.freeStrategy.now')}</Pill>
            <Text bold>{t('result.freeStrategy.enjoy')}</Text>
            <PlanCard {...trial} style={styles.plan} />
          </>
        )}
        {!trial && !isLate && <Spinner />}
        {!trial && isLate && (
          <>
            <Text size={14} color={colors.tip}>
              {t('result.freeStrategy.onItsWay')}
            </Text>
            <Button type="ghost" onPress={onRetry}>
              {t('common_try_again')}
            </Button>
          </>
        )}
        {trial && next.map((plan) => <Next key={plan.at} {...plan} />)}
      </Card>
      {children}
    </Screen>
  );
}

function Next({ after, at, ...plan }: NextPlan) {
  const t = useTexts();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Pill>{t('result.freeStrategy.later', { day: after })}</Pill>
      <Text size={15}>{t('result.freeStrategy.renew', { time: at })}</Text>
      <Text size={14} color={colors.theme} onPress={() => setOpen(!open)} elementId={idOf('trial.more')}>
        {t(open ? 'device.Stow' : 'button.detail')}
      </Text>
      {open && <PlanCard {...plan} style={styles.plan} />}
    </>
  );
}

const Pill = ({ children }: { children: string }) => (
  <Text size={12} bold color={colors.white} style={styles.pill}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 24 },
  card: { padding: 16, gap: 12 },
  plan: { marginHorizontal: 0 },
  pill: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: 10,
    paddingHorizontal: 10,
    paddingVertical: 3,
    backgroundColor: '#f6b65c',
  },
});

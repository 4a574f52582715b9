import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ModalTitle, useModalFocus } from '../../../core/ui/modalFocus';
import { Portal } from '../../../core/ui/portal';
import { Text } from '../../../core/ui/Text';
import { pageMargin, useWindow } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { useTexts } from '../../../service/texts';
import { say } from '../words';
import { type Frame, findTarget, type GuidePart, useTargets } from './guideTargets';

export interface GuideStep {
  /** What it is about. */
  part: GuidePart;
  title: string;
  text: string;
}

/** What the host's analytics call the button of each step. */
const elementIds: Record<GuidePart, string> = {
  settings: 'QuvoUserGuide_settingNext_5c6991',
  plan: 'QuvoUserGuide_strategyNext_698a77',
  data: 'QuvoUserGuide_dataViewNext_b28735',
  detection: 'QuvoUserGuide_aiDetectionNext_52ee75',
  inspection: 'QuvoUserGuide_inspectionNext_80a984',
  recordings: 'QuvoUserGuide_inspectionNext_80a984',
  more: 'QuvoUserGuide_moreEquityComplete_328a08',
};

/** Explains a page, one part after the other. Everything else is dimmed meanwhile, and can't be pressed. */
export function Guide({ steps, onDone }: { steps: readonly GuideStep[]; onDone: () => void }) {
  const targets = useTargets();
  const { width, height } = useWindow();
  // A step about something that this page lacks is left out from the start, so that the numbers are right.
  const [shown] = useState(() => steps.filter(({ part }) => targets.has(part)));
  const [index, setIndex] = useState(0);
  const [found, setFound] = useState<{ frame?: Frame }>();
  const step = shown[index];
  const done = useRef(onDone);
  done.current = onDone;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a window of another size lays out the page anew
  useEffect(() => {
    let current = true;
    const target = step && targets.get(step.part);
    if (target) findTarget(target).then((frame) => current && setFound({ frame }));
    else done.current();
    return () => {
      current = false;
    };
  }, [step, targets, width, height]);

  if (!step || !found) return null;
  return (
    <Portal label={step.title} onBack={onDone}>
      <Svg width={width} height={height} style={StyleSheet.absoluteFill} aria-hidden>
        <Path
          d={`M0 0H${width}V${height}H0Z${hole(width, found.frame)}`}
          fillRule="evenodd"
          fill={colors.black}
          opacity={0.55}
        />
      </Svg>
      <Bubble
        // A button of its own for each step: the same one would take a quick press for a double one.
        key={step.part}
        step={step}
        number={`${index + 1}/${shown.length}`}
        isLast={index === shown.length - 1}
        target={found.frame}
        onNext={() => setIndex(index + 1)}
      />
    </Portal>
  );
}

const gap = 14;
const sideMargin = 15;

/** Says what the target is for, on that side of it where there is more room. */
function Bubble({
  step,
  number,
  isLast,
  target,
  onNext,
}: {
  step: GuideStep;
  number: string;
  isLast: boolean;
  target?: Frame;
  onNext: () => void;
}) {
  const t = useTexts();
  const window = useWindow();
  const focus = useModalFocus();
  const { x = 0, y = window.height / 3, width = window.width, height = 0 } = target ?? {};
  const isBelow = window.height - y - height > y;
  const place = isBelow ? { top: y + height + gap } : { bottom: window.height - y + gap };
  const tip = isBelow ? { top: y + height + gap - 7 } : { bottom: window.height - y + gap - 7 };
  return (
    <>
      <View style={[styles.tip, tip, { left: x + width / 2 - 7 }]} />
      <View onLayout={() => focus.follow(true)} style={[styles.bubble, place]}>
        <View style={styles.head}>
          <ModalTitle value={focus.title}>
            <Text bold role="heading" style={styles.title}>
              {step.title}
            </Text>
          </ModalTitle>
          <Text size={13} dim>
            {number}
          </Text>
        </View>
        <Text size={14} color={colors.tip} style={styles.text}>
          {step.text}
        </Text>
        <Button onPress={onNext} elementId={elementIds[step.part]} style={styles.next}>
          {isLast ? say('endOfGuide') : t('common_next')}
        </Button>
      </View>
    </>
  );
}

/** Around the target, with round corners. A card's target is as wide as the page, and the card is not. */
function hole(page: number, target?: Frame) {
  if (!target) return '';
  const [pad, r] = [4, 16];
  const x = Math.max(target.x, pageMargin) - pad;
  const y = target.y - pad;
  const w = Math.min(target.width, page - 2 * pageMargin) + 2 * (pad - r);
  const h = target.height + 2 * (pad - r);
  return `M${x + r} ${y}h${w}a${r} ${r} 0 0 1 ${r} ${r}v${h}a${r} ${r} 0 0 1-${r} ${r}h${-w}a${r} ${r} 0 0 1-${r}-${r}v${-h}a${r} ${r} 0 0 1 ${r}-${r}z`;
}

const styles = StyleSheet.create({
  // The target is measured from the left in every language.
  tip: {
    position: 'absolute',
    width: 14,
    height: 14,
    borderRadius: 2,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  bubble: {
    position: 'absolute',
    start: sideMargin,
    end: sideMargin,
    gap: 10,
    borderRadius: 14,
    padding: 18,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  title: { flex: 1, lineHeight: 22 },
  text: { lineHeight: 20 },
  next: { alignSelf: 'flex-start', minHeight: 38, minWidth: 96, marginTop: 4 },
});

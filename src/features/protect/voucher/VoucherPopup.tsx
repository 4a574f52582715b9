/*
 * Shows the plan inside a checked voucher and spends the voucher when the button is pressed. Three
 * endings are kept apart: success closes the popup, starts AI detection for a given camera and
 * opens the result page; a refusal is explained and leaves the popup open; a lost answer opens a
 * dialog that leads to the plans. The last matters because the voucher may be used up although no
 * reply came. The caller owns the visibility and provides the password in the form that was
 * checked.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { daysIn } from '../../../core/language/dates';
import { sendScreenClick } from '../../../core/reports/analytics';
import { failureOf, wasLost } from '../../../core/screen/failures';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { useTask } from '../../../core/screen/useTask';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { Button } from '../../../service/components/Button';
import { Popup } from '../../../service/components/Popup';
import { showDialog } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { planNameOf } from '../../../service/planLengths';
import { t, useTexts } from '../../../service/texts';
import { switchDetectionOn } from '../../plans/detection/begunDetection';
import { PlanCard } from '../../plans/PlanCard';
import { RightsList } from '../../plans/RightsList';
import { ScopeNote } from '../../plans/ScopeNote';
import { useCamera } from '../../plans/useCamera';
import { useNavigation } from '../routes';
import { refusalOf } from './refusals';
import { type VoucherPlan, voucherApi } from './voucherApi';

/** The cloud's number for a camera of another maker. */
const onlyOwnCameras = 13564;

/** Shows what a voucher holds, and redeems it. */
export function VoucherPopup({
  visible,
  plan,
  password,
  isOwn,
  onClose,
}: {
  visible: boolean;
  plan: VoucherPlan;
  password: string;
  /** Whether the camera that it is for is the maker's own, as far as anybody knows. */
  isOwn?: boolean;
  onClose: () => void;
}) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const moveOn = useMoveOn();
  const { busy, run } = useTask();
  const triple = useCamera();
  // Undefined stands for no camera, which the steps below test for. The result page still gets the
  // triple itself, with its empty device id.
  const camera = triple.deviceId ? triple : undefined;
  const { level, attrList = [], isNewCard, cardType } = plan;
  // The cloud may send these as text, and text compares wrongly: "3" is greater than "12", while 3
  // is not greater than 12. A missing number of lenses counts as 0 and so never exceeds the seats.
  const [serviceTime, seats, lenses] = [plan.serviceTime, plan.channelNum, plan.multiView ?? 0].map(Number);

  const redeem = () => {
    // Each lens needs a seat. Three lenses on two seats stop here before anything is sent, so the
    // voucher stays unspent; two on two go ahead.
    if (lenses > seats) return toast.info(t('service_voucher_one_camera_available_toast', { lenses }), 4);
    sendScreenClick({ v_element_id: 'vCardUse_cardUse', v_screen_name: 'vCardUse' });
    run(async () => {
      const { result, strategyId } = await voucherApi.redeem(password, camera);
      // The cloud can refuse in a reply that arrived well. The popup then stays open, and a reply
      // without a result gets the general words of refusalOf.
      if (result !== 'success') return toast.info(t(refusalOf(result)), 3);
      onClose();
      if (camera) {
        const rightList = attrList.map(({ rightsType }) => rightsType);
        // Not awaited, so the result page does not wait for detection to be switched on. Without a
        // camera there is nothing to switch on yet, and this is skipped.
        switchDetectionOn({ id: strategyId, rightList }, [{ ...camera, velkaroPaasFlag: isOwn }]);
        host.cloudStrategyStateChange([camera]);
      }
      moveOn(() => navigate('QuvoProtectResult', { ...triple, type: 'card', strategyId, cardType }));
    }, explain);
  };

  /** A voucher whose answer was lost may have become a plan: there the user finds out. */
  function explain(reason: unknown) {
    // Anything but a lost answer is a plain refusal. The dialog is only for the case where the
    // outcome is unknown.
    if (!wasLost(reason)) return tellRefusal(reason);
    // The host is told even without certainty, since the camera may have a new plan by now.
    if (camera) host.cloudStrategyStateChange([camera]);
    showDialog({
      title: t('payResult.unknown.title'),
      content: t('voucher.unknown'),
      confirmText: t('service.list.title'),
      onConfirm() {
        onClose();
        // A plan redeemed for a camera would be in use already; one without a camera would be
        // waiting for it.
        navigate('QuvoProtectIndex', { tablabelIndex: camera ? 'using' : 'waiting' });
      },
    });
  }

  // The note about older vouchers needs an explicit false, so a voucher that says nothing about
  // its age shows none. No seat is taken before redeeming, hence a count such as 0/4.
  return (
    <Popup visible={visible} title={t('gift.strategy.title')} onClose={onClose}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {isNewCard === false && (
          <Text size={13} dim style={styles.note}>
            {t('gift.strategy.plusStrategyTips')}
          </Text>
        )}
        <PlanCard
          level={level}
          title={planNameOf(serviceTime)}
          lines={[
            {
              icon: 'camera',
              text: t('common_named_value', {
                name: t('service_voucher_number_of_cameras'),
                value: `0/${seats}`,
              }),
            },
            { icon: 'timeLeft', text: t('service.canUseTime', { days: daysIn(serviceTime) }) },
          ]}
          style={styles.card}
        />
        <Text bold role="heading" style={styles.title}>
          {t('equity.equityTips')}
        </Text>
        <ScopeNote deviceId={camera?.deviceId} velkaroPaasFlag={isOwn} />
        <RightsList rights={attrList} level={level} elementId="GiftCard_equitylist_e343db" />
      </ScrollView>
      <Button busy={busy} onPress={redeem} elementId="GiftCard_pupup_ok_b79a8b" style={styles.activate}>
        {t('button.enablePlan')}
      </Button>
    </Popup>
  );
}

/**
 * A camera of another maker gets words of its own. For other reasons undefined is passed, which
 * leaves the choice of words to tellFailure.
 */
function tellRefusal(reason: unknown) {
  const isForeign = failureOf(reason).code === onlyOwnCameras;
  tellFailure(reason, isForeign ? t('service.support.devices') : undefined);
}

const styles = StyleSheet.create({
  note: { lineHeight: 18, marginBottom: 12 },
  card: { marginHorizontal: 3 },
  title: { marginTop: 20, marginBottom: 6 },
  activate: { marginTop: 16 },
});

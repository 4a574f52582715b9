/*
 * Reads a voucher's password, has the cloud check it, and hands a usable voucher to VoucherPopup,
 * which redeems it. Nothing is spent here: the check only yields the plan to show, and a refusal
 * ends in a toast. What was found and which popup is open are kept apart, so closing a popup does
 * not discard the voucher. The camera is optional and narrows the check where there is one.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { westernDigits } from '../../../core/language/digits';
import { useTask } from '../../../core/screen/useTask';
import { Image } from '../../../core/ui/Image';
import { Input } from '../../../core/ui/Input';
import { Text } from '../../../core/ui/Text';
import { toast } from '../../../core/ui/toast';
import { pageMargin, useWindow } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Popup } from '../../../service/components/Popup';
import { Screen } from '../../../service/components/Screen';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { isOwnCamera } from '../../plans/isOwnCamera';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { refusalOf } from './refusals';
import { VoucherPopup } from './VoucherPopup';
import { type VoucherPlan, voucherApi } from './voucherApi';

/** Turns a voucher into a plan of the account's, and puts that to use for the camera in question. */
export function Voucher() {
  const t = useTexts();
  const { width } = useWindow();
  // The device id is empty when the page was opened without a camera, and the check then leaves
  // the camera out.
  const camera = useCamera();
  const { velkaroPaasFlag } = useParams<'QuvoProtectGift'>();
  const { busy, ask } = useTask();
  const [typed, setTyped] = useState('');
  // Holds the cleaned password that was checked, so redeeming sends that one even if the field has
  // changed since. An isOwn of undefined means that nobody could tell.
  const [found, setFound] = useState<{ password: string; plan: VoucherPlan; isOwn?: boolean }>();
  // One value serves both popups, so they can't be open together.
  const [shown, setShown] = useState<'plan' | 'rules'>();
  useStay('vCardUse');

  const check = () =>
    ask(async () => {
      // Cleaned again here, because the keyboard's submit key may start the check before the field
      // has lost focus. "PL-US ٤" becomes "PLUS4": digits are made western first, as the filter
      // would otherwise drop them. Anything past 20 characters is cut off, and input of nothing
      // but signs counts as empty.
      const password = passwordIn(typed);
      if (!password) return toast.info(t('cloudStorageDetail.giftCard.noInput'));
      // Both questions are asked at once. A failure to learn whose camera it is only leaves isOwn
      // undefined, while a failed check rejects the whole and goes to tellFailure. Taking
      // cardStatus out here keeps it from being stored with the plan.
      const [{ cardStatus, ...plan }, isOwn] = await Promise.all([
        voucherApi.check(password, camera.deviceId ? camera : undefined),
        isOwnCamera(camera, velkaroPaasFlag).catch(() => undefined),
      ]);
      // This one status lets a voucher through. Any other, and a missing one too, is turned into
      // words by refusalOf.
      if (cardStatus !== 'cardExistCanUse') return toast.info(t(refusalOf(cardStatus)));
      setFound({ password, plan, isOwn });
      setShown('plan');
    }, tellFailure);

  // The picture spans the window and keeps its proportions of 345 to 218, so a width of 690 gives
  // a height of 436. Leaving the field replaces the typed text with its cleaned form, which shows
  // the user what will be sent.
  return (
    <Screen
      title={t('page.title.giftCard')}
      foot={
        <Footer plain>
          <Button busy={busy} onPress={check} elementId="GiftCard_ok_7aa884">
            {t('button.ok')}
          </Button>
          <Button
            type="text"
            onPress={() => setShown('rules')}
            elementId="GiftCard_rule_8ee73d"
            style={styles.rules}
          >
            {t('cloudStorageDetail.rule.button')}
          </Button>
        </Footer>
      }
    >
      <Image
        name="pic_dianka@3x"
        fit="contain"
        fallback={null}
        style={{ width, height: (width * 218) / 345 }}
      />
      <View style={styles.form}>
        <Text size={15} style={styles.words}>
          {t('cloudStorageDetail.giftCard.description')}
        </Text>
        <Input
          value={typed}
          onChangeText={setTyped}
          onBlur={() => setTyped(passwordIn(typed))}
          placeholder={t('cloudStorageDetail.giftCard.input')}
          aria-label={t('cloudStorageDetail.giftCard.input')}
          autoCapitalize="none"
          autoCorrect={false}
          onSubmitEditing={check}
          style={styles.field}
        />
      </View>
      <Popup
        visible={shown === 'rules'}
        title={t('cloudStorageDetail.rule.button')}
        onClose={() => setShown(undefined)}
      >
        <ScrollView>
          <Text size={15} style={styles.words}>
            {t('cloudStorageDetail.rule.rule')}
          </Text>
        </ScrollView>
        <Button
          onPress={() => setShown(undefined)}
          elementId="GiftCard_rule_ok_ba82a6"
          style={styles.understood}
        >
          {t('button.ok')}
        </Button>
      </Popup>
      {found && <VoucherPopup visible={shown === 'plan'} {...found} onClose={() => setShown(undefined)} />}
    </Screen>
  );
}

/** Passwords are printed in groups, which people copy with blanks and dashes. */
const passwordIn = (text: string) =>
  westernDigits(text)
    .replace(/[^a-z0-9]/gi, '')
    .slice(0, 20);

const styles = StyleSheet.create({
  rules: { backgroundColor: 'transparent' },
  form: { padding: pageMargin, gap: 12 },
  words: { lineHeight: 22 },
  field: { minHeight: 50, borderRadius: 12, paddingHorizontal: 14, backgroundColor: colors.white },
  understood: { marginTop: 16 },
});

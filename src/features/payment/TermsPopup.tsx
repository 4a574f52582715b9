import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { Popup } from '../../service/components/Popup';
import { useTexts } from '../../service/texts';
import { openTerms } from './openTerms';

/** Asks for the consent without which nothing is sold. */
export function TermsPopup({
  visible,
  idPrefix,
  off,
  onAgree,
  onRefuse,
}: {
  visible: boolean;
  idPrefix: string;
  /** The price is being asked for again: it is to be known before anybody agrees. */
  off: boolean;
  onAgree: () => void;
  onRefuse: () => void;
}) {
  const t = useTexts();
  return (
    <Popup visible={visible} onClose={onRefuse} title={t('label.terms')} noClose>
      <View style={styles.words}>
        <Text size={14} color={colors.tip} style={styles.text}>
          {t('service_subscribe_terms_popup_comment_1')}
        </Text>
        <Text
          size={14}
          color={colors.theme}
          hitSlop={8}
          onPress={openTerms}
          elementId={`${idPrefix}Pay_modalCheck_5c762b`}
        >
          {t('label.terms')}
        </Text>
        <Text size={14} color={colors.tip} style={styles.text}>
          {t('service_subscribe_terms_popup_comment_2')}
        </Text>
      </View>
      <Button onPress={onAgree} busy={off} elementId={`${idPrefix}Pay_modalConfrim_19c894`}>
        {t('user_login_privacy_protection_agree')}
      </Button>
      <Button type="transparent" onPress={onRefuse} elementId={`${idPrefix}Pay_modalCancel_9552c8`}>
        {t('user_login_privacy_protection_disagree')}
      </Button>
    </Popup>
  );
}

const styles = StyleSheet.create({
  words: { gap: 8, marginBottom: 20 },
  text: { lineHeight: 21 },
});

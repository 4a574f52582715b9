/*
 * Shows the links to the two agreements at the foot of the page. Without a brand a press goes
 * through `onOpen`, which the parent answers with pages from the cloud; with a brand, pageOf picks
 * the address from the brand's own record and the host opens it directly. A brand's link without
 * any fitting address is left out, and the closing line of text appears only without a brand.
 */
import { StyleSheet, View } from 'react-native';
import { host } from '../../core/bridge/operations';
import { appStore } from '../../core/shell/deviceApp';
import { type Brand, record } from '../../core/shell/record';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { tellFailure } from '../../device/failures';
import type { WebPages } from './aboutApi';
import { useTexts } from './texts';

/** What the user has agreed to; a build for another brand has agreements of its own. */
export function Agreements({ app, onOpen }: { app: string; onOpen: (page: keyof WebPages) => void }) {
  const t = useTexts();
  const theme = useTheme();
  const { brand } = record();
  // The `app` in this selector is the store's and hides the name of the same spelling in the
  // props.
  const language = appStore.useStore(({ app }) => app.language ?? '');
  // pageOf gives undefined when a brand has no fitting page, and the filter then drops the link;
  // without a brand both entries hold a function and stay.
  const links = [
    {
      words: t('about:aboutListStr5', { app }),
      open: brand ? pageOf(brand.agreement, language) : () => onOpen('userRegisterProtocol'),
      elementId: 'quvoAbout_goPrivacyPolicy_100006',
    },
    {
      words: t('about:aboutListStr6', { app }),
      open: brand ? pageOf(brand.privacyPolicy, language) : () => onOpen('privacyPolicy'),
      elementId: 'quvoAbout_goUserRegisterProtocol_100007',
    },
  ].filter(({ open }) => open);
  return (
    <View style={styles.agreements}>
      {links.map(({ words, open, elementId }) => (
        <Text
          key={elementId}
          size={14}
          align="center"
          color={theme.link}
          hitSlop={7}
          onPress={open}
          elementId={elementId}
        >
          {words}
        </Text>
      ))}
      {!brand && (
        <Text size={12} align="center" dim>
          {t('about:aboutListStr7')}
        </Text>
      )}
    </View>
  );
}

/** Opens the first page that a brand has in this language or for all. */
function pageOf(pages: Brand['agreement'], language: string) {
  // The order of the list decides: for 'fr', [{ en: a }, { default: b }, { fr: c }] yields b, as
  // the second entry is the first with either address.
  const page = pages.find((addresses) => addresses[language] || addresses.default);
  // Nothing opens yet; the caller gets a function for the press, or undefined.
  return page && (() => host.openUrl(page[language] || page.default).catch(tellFailure));
}

/**
 * The block grows into the free height and sets its content at the end. The gap of 14 is twice the
 * links' hitSlop of 7, so neighbouring touch areas meet without overlapping.
 */
const styles = StyleSheet.create({
  agreements: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 14,
    paddingHorizontal: pageMargin,
    paddingTop: 40,
    paddingBottom: 40,
  },
});

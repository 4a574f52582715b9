/*
 * Draws the module's entry page: icon, name and version on top, a card of rows, and the agreements
 * below. The web addresses and the upgrade answer are requested when the page opens, so a press
 * can act on what has already come; the remaining rows call the host or navigate. The brand in
 * `record()`, if there is one, decides the name, the logo and which rows stay. The licence row and
 * Agreements share one `open` function and so the same answer with the pages.
 */
import { StyleSheet, View } from 'react-native';
import { host } from '../../core/bridge/operations';
import { useFirstScreen } from '../../core/reports/firstScreen';
import { appStore } from '../../core/shell/deviceApp';
import { record } from '../../core/shell/record';
import { Card } from '../../core/ui/Card';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { ListItem } from '../../device/components/ListItem';
import { Screen } from '../../device/components/Screen';
import { tellFailure } from '../../device/failures';
import { Agreements } from './Agreements';
import { aboutApi, type WebPages } from './aboutApi';
import { offerUpdate } from './offerUpdate';
import { openPage } from './openPage';
import { useNavigation } from './routes';
import { useTexts } from './texts';
import { useAskedAhead } from './useAskedAhead';

/** The app's name and version, and the ways to its news, its makers and its small print. */
export function AboutList() {
  const t = useTexts();
  const { navigate } = useNavigation();
  // Both API methods are handed over without their object, which works because neither uses
  // `this`.
  const askPages = useAskedAhead(aboutApi.getH5Pages);
  const askUpgrade = useAskedAhead(aboutApi.queryUpgrade);
  // Returning the promise of openPage lets its failure, such as an address that the cloud left
  // out, reach the task that useAskedAhead starts with tellFailure.
  const open = (page: keyof WebPages) => askPages((pages) => openPage(pages[page]));
  const { brand } = record();
  const app = brand?.name ?? t('about:aboutListStr8');
  useFirstScreen('AboutList');

  // A row stays while `hidden` is falsy. Without a brand, `brand && ...` is undefined and the row
  // is kept; a plain `hidden: brand` drops the row for every brand. Titles double as React keys,
  // so no two may be equal.
  const rows = [
    {
      title: t('about:aboutListStr0'),
      elementId: 'quvoAbout_goUpdate_100001',
      onPress: () => askUpgrade(offerUpdate),
    },
    {
      title: t('about:aboutListStr1', { app }),
      elementId: 'quvoAbout_goRate_100002',
      onPress: () => host.goAppStore({ type: 'rate' }).catch(tellFailure),
      hidden: brand && !brand.offersRating,
    },
    {
      title: t('about:aboutListStr2'),
      elementId: 'quvoAbout_newFunction_100003',
      onPress: () => navigate('DescriptionDocList'),
      hidden: brand,
    },
    {
      title: t('about:aboutListStr3'),
      elementId: 'quvoAbout_goFeedback_100004',
      onPress: () => host.startModule({ mk: 'quvoLifeFeedback', mn: 'FeedBackIndex' }).catch(tellFailure),
      hidden: brand && !brand.offersFeedback,
    },
    {
      title: t('about:aboutListStr4'),
      elementId: 'quvoAbout_goOpenSourceLicense_100005',
      onPress: () => open('openSourceLicense'),
    },
  ].filter(({ hidden }) => !hidden);

  return (
    <Screen>
      <AppTitle name={app} />
      <Card>
        {rows.map(({ title, ...row }) => (
          <ListItem key={title} {...row}>
            {title}
          </ListItem>
        ))}
      </Card>
      <Agreements app={app} onOpen={open} />
    </Screen>
  );
}

function AppTitle({ name }: { name: string }) {
  const t = useTexts();
  // An empty `clientVersion` also falls through to the next source, because of `||`. String()
  // makes sure that `replace` exists below, where only the first V and the first v go:
  // 'V2.4.0-dev' loses both its V and the v of 'dev', while 'V2.4.0' becomes '2.4.0'.
  const version = appStore.useStore(({ app }) => String(app.clientVersion || app.extendParam.version || ''));
  return (
    <View style={styles.title}>
      <Image name="meAboutAppicon" uri={record().brand?.logo} size={80} label={name} style={styles.logo} />
      <Text size={20} bold align="center">
        {name}
      </Text>
      <Text size={14} align="center" dim>
        {t('about:aboutListStr9', { version: version.replace('V', '').replace('v', '') })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 6, paddingTop: 24, paddingBottom: 32 },
  logo: { borderRadius: 18, marginBottom: 10 },
});

/*
 * Checks how a module turns the host's language into its own code, and which texts and reading
 * direction follow from that. Tests that need texts first call createTexts, which replaces the one
 * set of texts that all lookups share, so no language or cloud text leaks from one test into the
 * next. After that, switchLanguage, renewTexts and takeCloudTexts change that set, and t,
 * cloudText or a drawn component shows the result.
 */
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { aboutTexts } from '../../texts/about/languages';
import { glintraTexts } from '../../texts/glintra/languages';
import { homesTexts } from '../../texts/homes/languages';
import type { en as kitEn } from '../../texts/kit/en';
import { kitTexts } from '../../texts/kit/languages';
import type { en as serviceEn } from '../../texts/service/en';
import { serviceTexts } from '../../texts/service/languages';
import type { Translation } from '../../texts/translation';
import { deviceLanguage, groupLanguage, panelLanguage } from './languages';
import { serviceLanguage, serviceLanguageIn } from './serviceLanguages';
import {
  cloudText,
  createTexts,
  dress,
  isRightToLeft,
  renewTexts,
  switchLanguage,
  type TextRules,
  takeCloudTexts,
  textsOf,
} from './texts';

/**
 * Only languages that glintraTexts has keep a code of their own: th gives th_TH, while fr falls to
 * en_US.
 */
const glintraLanguage = serviceLanguageIn(glintraTexts);
const someChinese = { 'button.cancel': '取消' };
/**
 * Chinese has a single key here, so every other key must fall back to English. Arabic borrows the
 * English texts, which is enough for the module to count as speaking it.
 */
const service = { en: serviceTexts.en, zh_CN: () => someChinese, ar: serviceTexts.en };
/**
 * A module speaks a language only if all of its catalogues have it. The kit of homes is cut down
 * to English, so homes says Cancel for a German host and reads from the left for an Arabic one.
 */
const modules: Record<string, TextRules> = {
  about: { catalogues: [kitTexts, aboutTexts], codeOf: deviceLanguage },
  homes: { catalogues: [{ en: kitTexts.en }, homesTexts], codeOf: deviceLanguage },
  panel: { catalogues: [kitTexts], codeOf: panelLanguage, alwaysLeftToRight: true },
  protect: { catalogues: [service], codeOf: serviceLanguage },
  glintra: { catalogues: [service], codeOf: glintraLanguage, alwaysLeftToRight: true },
};

// The name in the last row looks like replacement patterns, a placeholder and a tag. It must come
// out as it went in, since values are filled in by a function and in a single pass.
test.each([
  ['about', 'en_GB', 'about:aboutListStr0', {}, 'Update'],
  ['about', undefined, 'about:aboutListStr0', {}, 'Update'],
  ['about', 'zh-CN', 'about:aboutListStr0', {}, '更新'],
  ['about', 'zh-CN', 'about:aboutListStr8', {}, 'Quvo Life'],
  ['about', 'zh-Hans-CN', 'about:aboutListStr0', {}, '更新'],
  ['about', 'zh-Hant-HK', 'about:aboutListStr4', {}, '開放原始碼授權'],
  ['about', 'th', 'about:aboutListStr4', {}, 'สัญญาอนุญาตโอ\u2060เพน\u2060ซอร์ส'],
  ['about', 'de_AT', 'component:cancel', {}, 'Abbrechen'],
  ['about', 'fil_PH', 'component:cancel', {}, 'Cancel'],
  ['homes', 'de', 'component:cancel', {}, 'Cancel'],
  ['about', 'nb_NO', 'component:cancel', {}, 'Cancel'],
  ['glintra', 'zh-cn', 'button.cancel', {}, '取消'],
  ['glintra', 'zh_TW', 'button.cancel', {}, 'Cancel'],
  ['protect', 'en', 'time.months', { remain: 1 }, '1 Month'],
  ['protect', 'en', 'time.months', { remain: 2 }, '2 Months'],
  ['protect', 'en', 'time.months', { remain: '1' }, '1 Month'],
  ['protect', 'en', 'good.startAt', { price: '$1.99/day' }, 'Starting at $1.99/day'],
  [
    'homes',
    'en',
    'share:sharedBy',
    { name: '%s $& {{name}} $t(common_close) <b>' },
    'Shared by %s $& {{name}} $t(common_close) <b>',
  ],
])('%s for %s says %s with %j: %s', async (module, hostLanguage, key, values, text) => {
  createTexts(modules[module]);
  await switchLanguage(hostLanguage);
  // A second switch builds the table of the same language again and must not change what is said.
  // Without a host language both switches return early, and English stays.
  await switchLanguage(hostLanguage);
  // The rows hold keys as plain strings, which the typed t would not take. It is declared further
  // down, but is there by the time the tests run.
  expect((t as (key: string, values: object) => string)(key, values)).toBe(text);
});

test.each([
  [
    'device',
    deviceLanguage,
    'pt-BR pt, he_IL he, iw iw, ua ua, zh-HK zh_TW, nb-NO nb_NO, fil_PH fil_PH, DE DE',
  ],
  ['group', groupLanguage, 'hu-HU hu, id-ID en, ar_EG ar, zh zh_TW, zh_CN zh_CN'],
  ['panel', panelLanguage, 'hu-HU hu, in in, ar_EG ar_EG, he-IL he, zh-TW zh_TW'],
  ['service', serviceLanguage, 'pt-BR pt_PT, in id_ID, iw he_IL, he en_US, fil en_US, DE en_US, zh-HK zh_TW'],
  ['glintra', glintraLanguage, 'th th_TH, fr en_US, zh-CN zh_CN, zh_TW zh_TW'],
])('%s turns the language of the host into its own code', (_, codeOf, codes) => {
  // Each pair is the host's language and the code expected for it. Codes are compared by case, so
  // DE is unknown: the device passes it on as it is, and the service gives en_US.
  for (const pair of codes.split(', ')) {
    const [hostLanguage] = pair.split(' ');
    expect(`${hostLanguage} ${codeOf(hostLanguage)}`).toBe(pair);
  }
});

test.each([deviceLanguage, groupLanguage, panelLanguage, serviceLanguage, glintraLanguage])(
  'simplified Chinese is zh_CN by all of its names, and no other Chinese is',
  (codeOf) => {
    const simplified = ['zh-CN', 'zh-Hans', 'zh-Hans-CN', 'zh_CN_#Hans', 'zh-SG'];
    expect(simplified.map(codeOf)).toEqual(simplified.map(() => 'zh_CN'));
    // The whole name counts, not the region alone: zh-Hant-CN is traditional in spite of its CN.
    expect(['zh', 'zh-Hant-CN', 'zh_TW_#Hant', 'zh-HK'].map(codeOf)).toEqual(Array(4).fill('zh_TW'));
  },
);

// Hebrew is written from the right, but the protect texts here lack it, so iw is spoken in English
// and reads from the left.
test.each([
  ['about', 'ar_EG', true],
  ['homes', 'ar_EG', false],
  ['protect', 'ar', true],
  ['protect', 'iw', false],
  ['panel', 'ar_EG', false],
])('%s for %s reads from right to left: %s', async (module, hostLanguage, rightToLeft) => {
  createTexts(modules[module]);
  await switchLanguage(hostLanguage);
  expect(isRightToLeft()).toBe(rightToLeft);
});

const { t, useTexts } = textsOf<typeof serviceEn & typeof kitEn>();

/**
 * Its own t hides the outer one. useTexts makes the component a follower, so it is drawn again
 * when the lookup changes.
 */
function Footer() {
  const t = useTexts();
  return (
    <>
      <Text>{dress(t('device.accompany.day', { days: 7 }), <Text testID="days" />)}</Text>
      <Text>{t('button.cancel')}</Text>
    </>
  );
}

test('what is drawn changes with the language and with newer texts, and keeps its dressed parts', async () => {
  // This has to come before render: the component follows the module that is current when it is
  // drawn, and a later createTexts would begin with no followers.
  createTexts(modules.protect);
  const screen = render(<Footer />);
  expect(screen.getByText('Quvo Protect has been with you for 7 days')).toBeOnTheScreen();
  expect(screen.getByTestId('days')).toHaveTextContent('7');

  await act(() => switchLanguage('zh_CN'));

  expect(screen.getByText('取消')).toBeOnTheScreen();

  await act(() => renewTexts({ 'button.cancel': '算了' }));

  expect(screen.getByText('算了')).toBeOnTheScreen();
});

test('texts of the cloud win over the own ones of their language, and show nothing when missing', async () => {
  createTexts(modules.panel);
  takeCloudTexts(undefined);
  // Each call replaces all that was sent before; undefined counts as nothing sent.
  takeCloudTexts({ en: { cancel: 'Leave', title_1: 'Lamp of %s' }, zh_CN: { title_1: '灯' } });

  expect(t('component:cancel')).toBe('Leave');
  expect(cloudText('title_1')).toBe('Lamp of %s');
  expect(cloudText('title_2')).toBe('');
  expect(cloudText('mode_3', '3')).toBe('3');

  await switchLanguage('zh_CN');
  // The cloud sent no Chinese cancel, so the kit's own Chinese is used before the cloud's English
  // is tried.
  expect(t('component:cancel')).toBe('取消');
  expect(cloudText('title_1')).toBe('灯');
});

// Each expected error fails the type check if its line compiles after all. When run, an unknown
// key comes back as itself, and a place without a value of its name stays as written.
test('the compiler finds what would show as a raw key or without its value', () => {
  createTexts(modules.protect);
  // @ts-expect-error a misspelt key
  expect(t('buton.ok')).toBe('buton.ok');
  // @ts-expect-error a missing value
  expect(t('time.days')).toBe('{{remain}} Days');
  // @ts-expect-error a value of another name
  expect(t('time.days', { days: 3 })).toBe('{{remain}} Days');
  // @ts-expect-error a key that English does not have
  const german: Translation<typeof serviceEn> = { 'buton.ok': 'OK' };
  expect(german).toBeDefined();
});

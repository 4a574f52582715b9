/*
 * Builds the gallery's pages for the shared interface parts and supplies sample data for lists
 * that load page by page. The page components hold their example values in local state and pass
 * them down to the parts, whose callbacks write them back; most case titles are fixed, but some
 * repeat the current value so that a change can be seen. That state lives only as long as the page
 * is mounted, so coming back starts from the initial values again. `sharedExhibits` is the way to
 * the page components, while `useSamplePages` stands apart from them and gives its caller a slow
 * source of rows with one failure built in.
 */
import { regionData } from 'element-china-area-data';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../src/core/ui/Badge';
import { Gradient } from '../../src/core/ui/Gradient';
import { Icon } from '../../src/core/ui/Icon';
import { Input } from '../../src/core/ui/Input';
import { PageFrame } from '../../src/core/ui/PageFrame';
import { Tabs } from '../../src/core/ui/Tabs';
import { Text } from '../../src/core/ui/Text';
import { useTheme } from '../../src/core/ui/theme';
import { toast } from '../../src/core/ui/toast';
import { type PageSource, usePages } from '../../src/core/ui/usePages';
import { Wheels } from '../../src/core/ui/Wheels';
import { Backdrop } from '../../src/ready/ui/Backdrop';
import { EdgeTab } from '../../src/ready/ui/EdgeTab';
import { QrCode } from '../../src/ready/ui/QrCode';
import { Rating } from '../../src/ready/ui/Rating';
import { Search } from '../../src/ready/ui/Search';
import { ShareSheet } from '../../src/ready/ui/ShareSheet';
import { Stepper } from '../../src/ready/ui/Stepper';
import { TabPages } from '../../src/ready/ui/TabPages';
import { useTexts } from '../../src/ready/ui/texts';
import { dateColumns, regionColumns } from '../../src/ready/ui/wheelColumns';
import { Case, longTitle } from './galleryPage';

/** A page of the parts that both kits are made of. */
function Page({ title, over, children }: { title: string; over?: ReactNode; children: ReactNode }) {
  const theme = useTheme();
  return (
    <PageFrame color={theme.surface} header={{ title }} over={over}>
      <View style={styles.page}>{children}</View>
    </PageFrame>
  );
}

/**
 * All three steppers read the same `count`, so a change in one shows in the others, the disabled
 * one included. A value that one stepper's limits allow therefore also reaches those with other
 * limits. The second rating gets no `onChange`, which leaves it nothing to report a new value to.
 */
function Numbers() {
  const [stars, setStars] = useState(3);
  const [count, setCount] = useState(1);
  return (
    <Page title="Rating and Stepper">
      <Case title={`${stars} stars`}>
        <Rating label="Service" value={stars} onChange={setStars} />
      </Case>
      <Case title="Small, only to look at">
        <Rating label="Others" value={4} size={18} />
      </Case>
      <Case title="From 0 to 9">
        <Stepper label="Cameras" value={count} max={9} onChange={setCount} />
      </Case>
      <Case title="In steps of 5, from -10">
        <Stepper noTyping label="Degrees" value={count} min={-10} step={5} onChange={setCount} />
      </Case>
      <Case title="Disabled">
        <Stepper disabled label="Cameras" value={count} onChange={setCount} />
      </Case>
    </Page>
  );
}

/**
 * Both password inputs are bound to one `password`, so typing in either changes both. They differ
 * in `startsShown` and in their accessibility label, which keeps them apart for a screen reader.
 */
function Fields() {
  const [password, setPassword] = useState('garden-42');
  // Doubles as the title of the first case: a search for "lamp" turns it into "Searched: lamp",
  // which shows what `onSearch` was given.
  const [found, setFound] = useState('Nothing searched yet');
  const theme = useTheme();
  return (
    <Page title="Search and passwords">
      <Case title={found}>
        <Search placeholder="Name of a device" onSearch={(text) => setFound(`Searched: ${text}`)} />
      </Case>
      <Case title="Password">
        <Input
          secret
          value={password}
          onChangeText={setPassword}
          accessibilityLabel="Password"
          style={[styles.field, { backgroundColor: theme.field }]}
        />
      </Case>
      <Case title="A password that can be read at first">
        <Input
          secret
          startsShown
          value={password}
          onChangeText={setPassword}
          accessibilityLabel="Password that can be read"
          style={[styles.field, { backgroundColor: theme.field }]}
        />
      </Case>
    </Page>
  );
}

/**
 * The first two bars share `chosen`, so they move together. `TabPages` is given neither a chosen
 * key nor a callback for one, so its choice does not touch theirs.
 */
function TabBars() {
  // Inferred as a plain string rather than as one of the keys of `spans`, because the second bar
  // can also put `year` or `ever` here, which the first bar does not have.
  const [chosen, setChosen] = useState('day');
  // The keys are what gets chosen and the values are what is read on the tabs. `renderPage`
  // receives the key, so `week` gives "What happened this week".
  const spans = { day: 'Day', week: 'Week', month: 'Month' };
  return (
    <Page title="Tabs and TabPages">
      <Case title="Alone">
        <Tabs tabs={spans} chosen={chosen} onChoose={setChosen} />
      </Case>
      <Case title="More than fit">
        <Tabs
          tabs={{ ...spans, year: longTitle, ever: 'Jederzeit' }}
          chosen={chosen}
          onChoose={setChosen}
          color="#13c69a"
        />
      </Case>
      <Case title="With their pages, in colours of their own">
        <TabPages
          tabs={spans}
          color="#f18d00"
          textColor="#ffffff"
          quietColor="#a5a9b4"
          markWidth={40}
          markStyle={styles.mark}
          barStyle={styles.bar}
          renderPage={(name) => <Text style={styles.tabPage}>{`What happened this ${name}`}</Text>}
        />
      </Case>
    </Page>
  );
}

/**
 * Both tabs go in through `over` rather than among the children, which keeps them out of the
 * padded column that `Page` puts its children in.
 */
function EdgeTabs() {
  const t = useTexts();
  // Undefined until the timer below fires. Until then the tab at the end gets no `onPress`, and
  // once the address is set a render hands it one.
  const [address, setAddress] = useState<string>();
  // The empty dependency list starts one timer for each mounting. Without it, the render that
  // follows `setAddress` would start the effect over and over.
  useEffect(() => {
    const timer = setTimeout(() => setAddress('https://help.standin.test'), 2000);
    // Leaving within the two seconds cancels the timer, so it does not set state on a page that is
    // gone.
    return () => clearTimeout(timer);
  }, []);
  return (
    <Page
      title="EdgeTab"
      over={
        <>
          <EdgeTab folds icon="home" label={t('tab_back_to_app')} onPress={() => toast.info('Left')} />
          <EdgeTab atEnd label="FAQ" onPress={address ? () => toast.info(address) : undefined} />
        </>
      }
    >
      <Text>The tab at the start unfolds before it leads away.</Text>
      <Text>The one at the end comes once its address is known.</Text>
    </Page>
  );
}

/**
 * The sheet is opened by a call and not rendered here, so this page keeps no state for whether it
 * is open.
 */
function Sharing() {
  const page = { title: 'Quvo Protect', content: 'What it is', url: 'https://protect.standin.test' };
  return (
    <Page title="ShareSheet">
      <Text onPress={() => ShareSheet.show(page)}>Share this page</Text>
    </Page>
  );
}

/**
 * The badges cover the edge cases: a number above its `highest` (120 against 99), a dot without
 * text, and a count of 0. The first two have no children and stand alone; the others wrap an icon.
 */
function Marks() {
  const theme = useTheme();
  return (
    <Page title="Badge, Gradient, Backdrop">
      <View style={styles.row}>
        <Badge fill={theme.danger} text="NEW" />
        <Badge fill={theme.off} color={theme.text} text="BETA" />
        <Badge fill={theme.danger} text={120} highest={99}>
          <Icon name="bell" size={36} />
        </Badge>
        <Badge dot>
          <Icon name="bell" size={36} />
        </Badge>
        <Badge text={0}>
          <Icon name="bell" size={36} />
        </Badge>
      </View>
      <Gradient across colors={['#f18d00', '#ffc466']} style={styles.ground} />
      <Gradient radial colors={['#5c6470', '#1c1f24']} style={styles.ground} />
      <Backdrop uri="https://pictures.standin.test/camera.png" style={[styles.ground, styles.page]}>
        <Text bold>Over a picture</Text>
      </Backdrop>
    </Page>
  );
}

function Dates() {
  // Year, month and day in the order of the columns. The 29th of February exists in 2024 but not
  // in 2023, so turning only the year wheel shows how the day column copes with a day that has
  // vanished.
  const [date, setDate] = useState([2024, 2, 29]);
  // Each code begins with the one before it: 11 is the province, 1101 a city in it and 110101 a
  // district of that city. They are strings, as in `regionData`, and the title shows these codes
  // and not the names.
  const [place, setPlace] = useState(['11', '1101', '110101']);
  return (
    <Page title="Wheels that follow">
      <Case title={date.join('-')}>
        <Wheels
          columns={dateColumns(['Year', 'Month', 'Day'], 2020, 2030)}
          values={date}
          onChange={setDate}
        />
      </Case>
      <Case title={place.join(', ')}>
        <Wheels
          columns={regionColumns(['Province', 'City', 'District'], regionData)}
          values={place}
          onChange={setPlace}
        />
      </Case>
    </Page>
  );
}

/**
 * The typed text is both the content of the code and its label, so the two change together with
 * each keystroke, down to an empty string when the field is cleared.
 */
function Code() {
  const [text, setText] = useState('https://protect.standin.test');
  const theme = useTheme();
  return (
    <Page title="QrCode">
      <Input
        value={text}
        onChangeText={setText}
        accessibilityLabel="Text"
        style={[styles.field, { backgroundColor: theme.field }]}
      />
      <QrCode text={text} label={text} />
    </Page>
  );
}

/** Three pages of numbers. The second one fails at first. */
export function useSamplePages() {
  // The initialiser runs once per mounting, so the source stays the same function across renders
  // and `hasFailed` keeps its value. Built anew in each render, the source would forget its
  // failure and page 1 would fail on every try.
  const [source] = useState<PageSource<number, number>>(() => {
    let hasFailed = false;
    // Pages count from 0, and a call without a page means the first one.
    return async (page = 0) => {
      await new Promise((resolve) => setTimeout(resolve, 800));
      // The flag is set before the throw, so asking for page 1 a second time succeeds. A new
      // mounting has a flag of its own and fails once more.
      if (page === 1 && !hasFailed) {
        hasFailed = true;
        throw new Error('The second page failed');
      }
      // Page 0 holds 1 to 20, page 1 holds 21 to 40 and page 2 holds 41 to 60, so no number occurs
      // twice. `next` is 1, then 2, then undefined, which marks the end.
      return {
        rows: Array.from({ length: 20 }, (_, index) => 20 * page + index + 1),
        next: page < 2 ? page + 1 : undefined,
      };
    };
  });
  const pages = usePages(source);
  // The effect below runs once and so uses the `reload` of the first render. Its `void` drops the
  // result, since React would take a returned value for a cleanup function.
  const load = pages.reload;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page is asked for once
  useEffect(() => void load(), []);
  return pages;
}

/**
 * The page components are not exported, so a new one can be reached from outside only once it has
 * an entry here.
 */
export const sharedExhibits: Record<string, ComponentType> = {
  'Rating, Stepper': Numbers,
  'Search, password': Fields,
  'Tabs, TabPages': TabBars,
  EdgeTab: EdgeTabs,
  ShareSheet: Sharing,
  'Badge, Gradient, Backdrop': Marks,
  'Wheels that follow': Dates,
  QrCode: Code,
};

/**
 * `page` serves both the column in `Page` and the `Backdrop` in `Marks`, so a change of its
 * padding shows in both.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 20 },
  field: { borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  tabPage: { padding: 16 },
  bar: { backgroundColor: '#1c1f24', borderRadius: 12 },
  mark: { height: 2 },
  ground: { height: 120, borderRadius: 12 },
});

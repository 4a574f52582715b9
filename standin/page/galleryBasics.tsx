/*
 * Shows the basic components with sample values, one page for each group, and maps a name to each
 * page for whoever lists them. The pages are independent, and where a page has state it lives only
 * as long as the page is mounted. Within a page several samples often share one state, so using
 * one visibly moves the others. Presses that change nothing on the page answer with a toast.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../src/core/ui/Badge';
import { Card } from '../../src/core/ui/Card';
import { Carousel } from '../../src/core/ui/Carousel';
import { Checkbox } from '../../src/core/ui/Checkbox';
import { type GlyphName, glyphs } from '../../src/core/ui/glyphs';
import { Icon } from '../../src/core/ui/Icon';
import { Image } from '../../src/core/ui/Image';
import { Input } from '../../src/core/ui/Input';
import { PageDots } from '../../src/core/ui/PageDots';
import { Slider } from '../../src/core/ui/Slider';
import { Spinner } from '../../src/core/ui/Spinner';
import { Switch } from '../../src/core/ui/Switch';
import { Text } from '../../src/core/ui/Text';
import { useTheme } from '../../src/core/ui/theme';
import { toast } from '../../src/core/ui/toast';
import { AddButton } from '../../src/device/components/AddButton';
import { Button } from '../../src/device/components/Button';
import { GlyphPicture } from '../../src/device/components/GlyphPicture';
import { ListItem } from '../../src/device/components/ListItem';
import { PlaceHolder } from '../../src/device/components/PlaceHolder';
import { Screen } from '../../src/device/components/Screen';
import { Case, longTitle, Page } from './galleryPage';

/**
 * The page functions are declared further down; function declarations are hoisted, so they can be
 * named here already. A page sets its own title, so the key and the heading can differ, as they do
 * for the last entry.
 */
export const basics: Record<string, ComponentType> = {
  Button: Buttons,
  ListItem: Rows,
  Input: Inputs,
  Slider: Sliders,
  Text: Texts,
  Icon: Pictures,
  'Card, Badge, Carousel': SmallThings,
};

/**
 * All the buttons share one handler and one counter. The disabled one has the handler too, so a
 * press that got through would show in the title.
 */
function Buttons() {
  const [pressed, setPressed] = useState(0);
  const press = () => setPressed(pressed + 1);
  // The buttons of the first case pass no size and so show the default. The one with the long
  // title shows what happens when the text does not fit the usual width.
  return (
    <Page title="Button">
      <Case title={`Large, pressed ${pressed} times`}>
        <Button onPress={press}>Confirm</Button>
        <Button type="border" onPress={press}>
          Cancel
        </Button>
        <Button disabled onPress={press}>
          Confirm
        </Button>
        <Button onPress={press}>{longTitle}</Button>
      </Case>
      <Case title="Small">
        <View style={styles.row}>
          <Button size="small" onPress={press}>
            Accept
          </Button>
          <Button size="small" type="border" onPress={press}>
            Decline
          </Button>
          <Button size="small" color="#ff4f4f" onPress={press}>
            Delete
          </Button>
        </View>
      </Case>
      <Case title="Medium and tiny, in a colour">
        <View style={styles.row}>
          <Button size="medium" onPress={press}>
            Accept
          </Button>
          <Button size="medium" type="border" color="#f18d00" onPress={press}>
            Details
          </Button>
          <Button size="tiny" onPress={press}>
            Pay
          </Button>
          <Button size="medium" gradient={['#13c69a', '#1146ff']} onPress={press}>
            Share
          </Button>
        </View>
      </Case>
    </Page>
  );
}

/**
 * Uses Screen directly instead of Page and Case, so the rows stand in the frame of a device screen
 * without case titles between them.
 */
function Rows() {
  // Both alarm rows show this one value, so switching either moves the other.
  const [on, setOn] = useState(true);
  const press = () => toast.info('Pressed');
  // One element used in two rows. React mounts it twice, and the two switches agree only because
  // the value is held here.
  const toggle = <Switch value={on} onChange={setOn} label="Alarm" />;
  // The last row passes the number 0 as extra: a plain test for truth would drop it, though it is
  // a value to be shown. The other rows vary one thing at a time, such as a long title, a subtitle
  // with a picture, or loading.
  return (
    <Screen header={{ title: 'ListItem' }}>
      <ListItem onPress={press}>Device name</ListItem>
      <ListItem onPress={press} extra="Front door">
        Room
      </ListItem>
      <ListItem onPress={press} extra="Wohnzimmer im Erdgeschoss">
        {longTitle}
      </ListItem>
      <ListItem
        onPress={press}
        subtitle="Last seen two minutes ago"
        picture={<GlyphPicture glyph="person" round />}
      >
        Anna
      </ListItem>
      <ListItem extra={toggle}>Alarm</ListItem>
      <ListItem gray extra={toggle}>
        Alarm, offline
      </ListItem>
      <ListItem onPress={press} loading>
        Firmware
      </ListItem>
      <ListItem onPress={press} noDivider extra={0}>
        Messages
      </ListItem>
    </Screen>
  );
}

function Inputs() {
  // Feeds the single-line and the multi-line field, so text typed in one appears in the other, and
  // a line break from the second reaches the first.
  const [name, setName] = useState('Front door');
  // Starts empty, although the pattern asks for at least one digit: '042' matches, while '4a' and
  // the empty text do not. Clearing the field is therefore a case of its own for Input.
  const [digits, setDigits] = useState('');
  const theme = useTheme();
  // Taken from the theme so that the fields follow the chosen look; a fixed colour would stay the
  // same in the dark one.
  const field = { backgroundColor: theme.surface };
  return (
    <Page title="Input">
      <Case title="With a text">
        <Input value={name} onChangeText={setName} placeholder="Please enter" style={field} />
      </Case>
      <Case title="Only digits">
        <Input
          value={digits}
          onChangeText={setDigits}
          accepts={/^\d+$/}
          placeholder="Please enter"
          style={field}
        />
      </Case>
      <Case title="Several lines">
        <Input value={name} onChangeText={setName} multiline style={field} />
      </Case>
    </Page>
  );
}

function Sliders() {
  // Shared by Brightness, Warmth and the disabled Volume. Moving one of the first two moves all
  // three, which also shows that a disabled slider still follows its value.
  const [percent, setPercent] = useState(40);
  // No start value, so it is undefined until the first change and the text reads "-- dB". From 50
  // to 90 in tens there are five values: 50, 60, 70, 80 and 90.
  const [loudness, setLoudness] = useState<number>();
  // The start value has to lie on the grid, which is counted from min: 1, 3, 5, 7, 9. Rounding to
  // multiples of 2 from zero would give even numbers instead.
  const [speed, setSpeed] = useState(3);
  // Where a slider has a child, it is a function that is given the value and returns the text for
  // it. Warmth and Volume do without one.
  return (
    <Page title="Slider">
      <Case title="With its number">
        <Slider label="Brightness" value={percent} min={1} max={100} onChange={setPercent}>
          {(value) => <Text align="end">{`${value} %`}</Text>}
        </Slider>
      </Case>
      <Case title="Five steps, nothing read yet">
        <Slider
          label="Loudness"
          value={loudness}
          min={50}
          max={90}
          step={10}
          colors={['#00f118', '#ffcc00', '#c70000']}
          onChange={setLoudness}
        >
          {(value) => <Text bold size={28}>{`${value ?? '--'} dB`}</Text>}
        </Slider>
      </Case>
      <Case title="In steps of 2, from 1">
        <Slider label="Speed" value={speed} min={1} max={9} step={2} onChange={setSpeed}>
          {(value) => <Text>{`Speed ${value}`}</Text>}
        </Slider>
      </Case>
      <Case title="A scale">
        <Slider
          label="Warmth"
          value={percent}
          min={0}
          max={100}
          colors={['#c1eaf9', '#eed796']}
          isScale
          onChange={setPercent}
        />
      </Case>
      <Case title="Disabled">
        <Slider disabled label="Volume" value={percent} min={0} max={100} onChange={setPercent} />
      </Case>
    </Page>
  );
}

/**
 * Needs no state. The same long title appears twice, once free to wrap and once held to a single
 * line, so the two can be compared.
 */
function Texts() {
  return (
    <Page title="Text">
      <Text size={23} bold>
        A title of a page
      </Text>
      <Text>{longTitle}</Text>
      <Text align="end" size={14}>
        At the end
      </Text>
      <Text onPress={() => toast.info('Pressed')}>Can be pressed</Text>
      <Text numberOfLines={1}>{longTitle}</Text>
    </Page>
  );
}

/**
 * The grid is read from the glyph table, so a new glyph appears here by itself.
 */
function Pictures() {
  // Object.keys gives plain strings, hence the cast to the glyph names. Below the grid one image
  // has no address and the next has one, which puts the empty and the filled case side by side.
  return (
    <Page title="Icon and Image">
      <View style={styles.wrap}>
        {(Object.keys(glyphs) as GlyphName[]).map((name) => (
          <View key={name} style={styles.glyph}>
            <Icon name={name} size={28} />
            <Text size={10} numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <GlyphPicture glyph="camera" size={60} />
        <Image label="Missing" size={100} />
        <Image uri="https://pictures.standin.test/camera.png" label="Camera" size={100} />
        <Spinner />
      </View>
    </Page>
  );
}

function SmallThings() {
  // Starts just below the badge's highest of 99. One press on either add button gives 99, the next
  // gives 100 and so passes the limit.
  const [count, setCount] = useState(98);
  // Both rows of dots show and set this page, so they move together. The carousel is not tied to
  // it.
  const [page, setPage] = useState(1);
  // The checkboxes get only a starting state and no handler, so nothing on this page learns of a
  // change. The first add button floats and is given a box of its own; the second is told not to
  // and sits among the other samples.
  return (
    <Page title="Card, Badge, Switch, Carousel">
      <Card onPress={() => toast.info('Pressed')} style={styles.flat}>
        <Text>A card can be pressed</Text>
      </Card>
      <View style={styles.row}>
        <Badge text={count} highest={99}>
          <GlyphPicture glyph="person" round />
        </Badge>
        <Badge dot>
          <GlyphPicture glyph="person" round />
        </Badge>
        <Checkbox defaultChecked>I agree</Checkbox>
      </View>
      <View style={styles.row}>
        <Checkbox defaultChecked checkedColor="#13c69a" uncheckedColor="#ff4f4f">
          In colours
        </Checkbox>
        <Checkbox checkedIcon="success" uncheckedIcon="failure">
          Other drawings
        </Checkbox>
        <Checkbox defaultChecked disabled disabledColor="#f7cf99">
          Disabled
        </Checkbox>
      </View>
      <View style={styles.corner}>
        <AddButton label="Add" onPress={() => setCount(count + 1)} />
      </View>
      <AddButton floating={false} label="Add" onPress={() => setCount(count + 1)} style={styles.raised} />
      <Carousel
        data={['One', 'Two', 'Three']}
        width={280}
        renderItem={(name) => (
          <Card>
            <Text>{`Page ${name}`}</Text>
          </Card>
        )}
      />
      <View style={styles.row}>
        <PageDots upright count={4} shown={page} onPress={setPage} />
        <PageDots
          count={4}
          shown={page}
          onPress={setPage}
          gap={5}
          dotStyle={styles.dash}
          shownStyle={styles.longDash}
        />
      </View>
      <PlaceHolder number={2} />
    </Page>
  );
}

/**
 * corner gives the floating add button a fixed height to sit in. A glyph takes a quarter of the
 * width, which makes four to a row. longDash repeats the height of dash and adds the greater width
 * of the shown dot.
 */
const styles = StyleSheet.create({
  corner: { height: 130 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  glyph: { width: '25%', alignItems: 'center', gap: 4, paddingVertical: 10 },
  flat: { margin: 0 },
  dash: { height: 4 },
  longDash: { width: 16, height: 4 },
  raised: { marginVertical: 12 },
});

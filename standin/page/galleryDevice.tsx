import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../src/core/ui/Card';
import { Carousel } from '../../src/core/ui/Carousel';
import { Checkbox } from '../../src/core/ui/Checkbox';
import { Divider } from '../../src/core/ui/Divider';
import { glyphs } from '../../src/core/ui/glyphs';
import { Icon } from '../../src/core/ui/Icon';
import { Image } from '../../src/core/ui/Image';
import { Input } from '../../src/core/ui/Input';
import { loading } from '../../src/core/ui/loading';
import { remind } from '../../src/core/ui/reminders';
import { Spinner } from '../../src/core/ui/Spinner';
import { SwipeRow } from '../../src/core/ui/SwipeRow';
import { Switch } from '../../src/core/ui/Switch';
import { Text } from '../../src/core/ui/Text';
import { useTheme } from '../../src/core/ui/theme';
import { toast } from '../../src/core/ui/toast';
import { ActionSheet } from '../../src/device/components/ActionSheet';
import { AddButton } from '../../src/device/components/AddButton';
import { Badge } from '../../src/device/components/Badge';
import { Button } from '../../src/device/components/Button';
import { Dialog } from '../../src/device/components/Dialog';
import { GlyphPicture } from '../../src/device/components/GlyphPicture';
import { ListItem } from '../../src/device/components/ListItem';
import { ListView } from '../../src/device/components/ListView';
import { NameDialog } from '../../src/device/components/NameDialog';
import { PlaceHolder } from '../../src/device/components/PlaceHolder';
import { Popup } from '../../src/device/components/Popup';
import { Screen, type ScreenProps } from '../../src/device/components/Screen';
import { type HourAndMinute, TimeWheels } from '../../src/device/components/TimeWheels';
import { Toast } from '../../src/device/components/Toast';
import { WheelSheet } from '../../src/device/components/WheelSheet';

const longTitle = 'Benachrichtigungseinstellungen der Überwachungskamera im Eingangsbereich';

function Page({ title, children, ...rest }: { title: string; children: ReactNode } & ScreenProps) {
  return (
    <Screen header={{ title }} {...rest}>
      <View style={styles.page}>{children}</View>
    </Screen>
  );
}

function Case({ title, children }: { title: string; children: ReactNode }) {
  const theme = useTheme();
  return (
    <View style={styles.case}>
      <Text size={12} color={theme.subText}>
        {title}
      </Text>
      {children}
    </View>
  );
}

function Buttons() {
  const [pressed, setPressed] = useState(0);
  const press = () => setPressed(pressed + 1);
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
    </Page>
  );
}

function Rows() {
  const [on, setOn] = useState(true);
  const press = () => Toast.info('Pressed');
  const toggle = <Switch value={on} onChange={setOn} label="Alarm" />;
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
      <ListItem noArrow extra={toggle}>
        Alarm
      </ListItem>
      <ListItem gray noArrow extra={toggle}>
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

function Dialogs() {
  const theme = useTheme();
  const answered = (answer: string) => () => toast.info(answer);
  return (
    <Page title="Dialog">
      <Button
        onPress={() =>
          Dialog.show({
            title: 'Delete the share?',
            content: 'Anna will no longer see this camera or its recordings.',
            confirmText: 'Delete',
            confirmColor: theme.danger,
            onConfirm: answered('Deleted'),
            onCancel: answered('Kept'),
          })
        }
      >
        Question
      </Button>
      <Button
        onPress={() => Dialog.show({ content: longTitle, confirmText: 'Aktualisieren und neu starten' })}
      >
        Long words
      </Button>
      <Button onPress={() => Dialog.show({ content: `${longTitle}. `.repeat(40), noCancel: true })}>
        Long content
      </Button>
      <Button
        onPress={() => {
          remind({ title: 'Sharing', content: 'The invitation has expired.', confirmText: 'I see' });
          remind({ title: 'Sharing', content: 'The invitation has expired.', confirmText: 'I see' });
          remind({ content: 'The device was removed.' });
        }}
      >
        Messages of the cloud
      </Button>
    </Page>
  );
}

function Toasts() {
  return (
    <Page title="Toast">
      <Button onPress={() => Toast.info('Saved')}>Info</Button>
      <Button onPress={() => toast.info(`${longTitle}. ${longTitle}.`, 8)}>Long</Button>
      <Button onPress={() => toast.success('Device added')}>Success</Button>
      <Button onPress={() => toast.fail('Could not be saved')}>Failure</Button>
      <Button onPress={() => toast.offline('No connection')}>Offline</Button>
      <Button
        onPress={() => {
          Toast.loading();
          setTimeout(Toast.remove, 3000);
        }}
      >
        Loading
      </Button>
      <Button onPress={() => loading.during(new Promise((resolve) => setTimeout(resolve, 3000)))}>
        Loading overlay
      </Button>
    </Page>
  );
}

function Inputs() {
  const [name, setName] = useState('Front door');
  const [digits, setDigits] = useState('');
  const theme = useTheme();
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
      <Text onPress={() => Toast.info('Pressed')}>Can be pressed</Text>
      <Text numberOfLines={1}>{longTitle}</Text>
    </Page>
  );
}

function Pictures() {
  return (
    <Page title="Icon and Image">
      <View style={styles.wrap}>
        {Object.keys(glyphs).map((name) => (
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

function Lists({ refreshing = false, failed = false, rows = 40 }) {
  const [data, setData] = useState(() => Array.from({ length: rows }, (_, index) => `Device ${index + 1}`));
  const [busy, setBusy] = useState(refreshing);
  return (
    <Screen noScroll header={{ title: 'ListView' }}>
      <ListView
        data={data}
        failed={failed}
        refreshing={busy}
        noMore
        onRefresh={() => {
          setBusy(true);
          setTimeout(() => setBusy(false), 1500);
        }}
        keyExtractor={(name) => name}
        renderItem={(name) => (
          <SwipeRow action="Remove" onAction={() => setData(data.filter((row) => row !== name))}>
            <ListItem onPress={() => Toast.info(name)}>{name}</ListItem>
          </SwipeRow>
        )}
      />
    </Screen>
  );
}

function Sheets() {
  const [chosen, setChosen] = useState('week');
  const [popup, setPopup] = useState(false);
  const rhythms = ['Every day', 'Every week', 'Never'].map((label) => ({ label, value: label }));
  return (
    <Page title="Sheets">
      <Button
        onPress={() =>
          ActionSheet.show({
            title: 'Repeat',
            message: 'How often?',
            options: rhythms,
            value: chosen,
            onChange: setChosen,
          })
        }
      >
        Choice
      </Button>
      <Button
        onPress={() =>
          ActionSheet.confirm({
            title: 'Delete this device?',
            message: 'Its recordings are deleted too.',
            confirmText: 'Delete',
            onConfirm: () => toast.success('Deleted'),
          })
        }
      >
        Confirmation
      </Button>
      <Button onPress={() => setPopup(true)}>Popup</Button>
      <Button
        onPress={() =>
          NameDialog.show({ title: 'Name of the room', placeholder: 'Please enter', onConfirm: toast.info })
        }
      >
        Name
      </Button>
      <Popup visible={popup} title="Add a member" maskCloses onClose={() => setPopup(false)}>
        <ListItem onPress={() => setPopup(false)}>By account</ListItem>
        <ListItem onPress={() => setPopup(false)} noDivider>
          By QR code
        </ListItem>
      </Popup>
    </Page>
  );
}

function WheelPage() {
  const [time, setTime] = useState<HourAndMinute>([7, 30]);
  const [length, setLength] = useState<HourAndMinute>([0, 25]);
  const [seconds, setSeconds] = useState([25]);
  const [open, setOpen] = useState(false);
  const choices = [10, 20, 30, 40, 50, 60].map((value) => ({ value, label: String(value) }));
  return (
    <Page title="Wheels">
      <Case title={`Time of day: ${time.join(':')}`}>
        <Card style={styles.flat}>
          <TimeWheels value={time} onChange={setTime} />
        </Card>
      </Case>
      <Case title={`Length of time: ${length.join(' h ')} min`}>
        <Card style={styles.flat}>
          <TimeWheels value={length} onChange={setLength} duration />
        </Card>
      </Case>
      <Button onPress={() => setOpen(true)}>{`Travel time: ${seconds}`}</Button>
      <WheelSheet
        visible={open}
        onClose={() => setOpen(false)}
        title="Travel time"
        columns={[{ choices, label: 'Seconds', unit: 's' }]}
        values={seconds}
        onConfirm={setSeconds}
      />
    </Page>
  );
}

function SmallThings() {
  const [count, setCount] = useState(98);
  return (
    <Page title="Card, Badge, Switch, Carousel">
      <Card onPress={() => Toast.info('Pressed')} style={styles.flat}>
        <Text>A card can be pressed</Text>
      </Card>
      <View style={styles.row}>
        <Badge text={count} highest={99}>
          <GlyphPicture glyph="person" round />
        </Badge>
        <Badge dot>
          <GlyphPicture glyph="person" round />
        </Badge>
        <AddButton label="Add" onPress={() => setCount(count + 1)} />
        <AddButton label="Add" disabled onPress={() => setCount(count + 1)} />
        <Checkbox defaultChecked>I agree</Checkbox>
      </View>
      <Carousel
        data={['One', 'Two', 'Three']}
        width={280}
        renderItem={(name) => (
          <Card>
            <Text>{`Page ${name}`}</Text>
          </Card>
        )}
      />
      <PlaceHolder number={2} />
    </Page>
  );
}

export const deviceExhibits: Record<string, ComponentType> = {
  Button: Buttons,
  ListItem: Rows,
  Dialog: Dialogs,
  Toast: Toasts,
  Sheets,
  Wheels: WheelPage,
  'Card, Badge, Carousel': SmallThings,
  Input: Inputs,
  Text: Texts,
  Icon: Pictures,
  ListView: () => <Lists />,
  'ListView, 1000 rows': () => <Lists rows={1000} />,
  'ListView, empty': () => <Lists rows={0} />,
  'ListView, first load': () => <Lists rows={0} refreshing />,
  'ListView, failed': () => <Lists rows={0} failed />,
  'Screen, loading': () => (
    <Page title="Loading" loading>
      <Text>{longTitle}</Text>
    </Page>
  ),
  'Screen, failed': () => <Screen header={{ title: longTitle }} failed onRetry={() => Toast.info('Again')} />,
  'Screen, empty': () => <Screen header={{ title: 'Empty' }} empty onRetry={() => Toast.info('Again')} />,
  'Screen, title fades in': () => (
    <Screen header={{ title: 'Feature news', floating: true }} titleFadesIn>
      <View style={styles.page}>
        <Text size={23} bold>
          Feature news
        </Text>
        {Array.from({ length: 40 }, (_, index) => (
          <View key={String(index)}>
            <Text>{`Line ${index + 1}`}</Text>
            <Divider />
          </View>
        ))}
      </View>
    </Screen>
  ),
};

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  case: { gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  glyph: { width: '25%', alignItems: 'center', gap: 4, paddingVertical: 10 },
  flat: { margin: 0 },
});

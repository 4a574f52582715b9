import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../../src/core/ui/Card';
import { loading } from '../../src/core/ui/loading';
import { remind } from '../../src/core/ui/reminders';
import { toast } from '../../src/core/ui/toast';
import { ActionSheet } from '../../src/device/components/ActionSheet';
import { Button } from '../../src/device/components/Button';
import { Dialog } from '../../src/device/components/Dialog';
import { ListItem } from '../../src/device/components/ListItem';
import { NameDialog } from '../../src/device/components/NameDialog';
import { Popup } from '../../src/device/components/Popup';
import { type HourAndMinute, TimeWheels } from '../../src/device/components/TimeWheels';
import { WheelSheet } from '../../src/device/components/WheelSheet';
import { Case, longTitle, Page } from './galleryPage';

export const overlays: Record<string, ComponentType> = {
  Dialog: Dialogs,
  Toast: Toasts,
  Sheets,
  Wheels: WheelPage,
};

function Dialogs() {
  const answered = (answer: string) => () => toast.info(answer);
  return (
    <Page title="Dialog">
      <Button
        onPress={() =>
          Dialog.show({
            title: 'Delete the share?',
            content: 'Anna will no longer see this camera or its recordings.',
            confirmText: 'Delete',
            irreversible: true,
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
      <Button
        onPress={() =>
          Dialog.show({
            title: 'Move the camera to another home?',
            titleAlign: 'start',
            content: longTitle,
            confirmColor: '#13c69a',
          })
        }
      >
        Title at the start, answer in a colour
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
      <Button onPress={() => toast.info('Saved')}>Info</Button>
      <Button onPress={() => toast.info(`${longTitle}. ${longTitle}.`, 8)}>Long</Button>
      <Button onPress={() => toast.success('Device added')}>Success</Button>
      <Button onPress={() => toast.fail('Could not be saved')}>Failure</Button>
      <Button onPress={() => toast.offline('No connection')}>Offline</Button>
      <Button onPress={() => toast.info('Everything else waits', 3, { masked: true, alone: true })}>
        Alone, and over everything
      </Button>
      <Button
        onPress={() => {
          toast.config({ seconds: 8 });
          toast.info('From now on, each stays for 8 seconds');
        }}
      >
        Long by itself
      </Button>
      <Button
        onPress={() => {
          toast.loading();
          setTimeout(toast.removeAll, 3000);
        }}
      >
        Loading
      </Button>
      <Button onPress={() => loading.during(new Promise((resolve) => setTimeout(resolve, 3000)))}>
        Loading overlay
      </Button>
      <Button
        onPress={() => {
          loading.show({ top: 0, color: '#13c69a', text: 'Looking for cameras' });
          setTimeout(loading.remove, 3000);
        }}
      >
        Over the whole screen, until it is taken away
      </Button>
      <Button
        onPress={() => {
          loading.show({ noMask: true });
          setTimeout(loading.remove, 3000);
        }}
      >
        While the page can be used
      </Button>
    </Page>
  );
}

function Sheets() {
  const [chosen, setChosen] = useState('Every week');
  const [popup, setPopup] = useState(false);
  const [asked, setAsked] = useState(false);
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
      <Button onPress={() => setAsked(true)}>Popup with an answer</Button>
      <Popup
        visible={asked}
        title="Brightness"
        maskCloses
        onClose={() => setAsked(false)}
        onConfirm={() => setAsked(false)}
        confirmText="Save"
      >
        <ListItem noDivider extra="80 %">
          By day
        </ListItem>
      </Popup>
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
      <Button
        onPress={() =>
          WheelSheet.show({
            title: 'Travel time',
            columns: [{ choices, label: 'Seconds', unit: 's' }],
            values: seconds,
            onConfirm: setSeconds,
          })
        }
      >
        {`Travel time: ${seconds}`}
      </Button>
    </Page>
  );
}

const styles = StyleSheet.create({ flat: { margin: 0 } });

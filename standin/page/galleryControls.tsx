/*
 * Shows the larger, ready-made device components as sample pages and maps a name to each. The
 * pages hold their state themselves and stand in for a device: pressing a button changes local
 * state or raises a toast, and no command is sent from here.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../src/core/ui/Card';
import { toast } from '../../src/core/ui/toast';
import { ListItem } from '../../src/device/components/ListItem';
import { Screen } from '../../src/device/components/Screen';
import type { HourAndMinute } from '../../src/device/components/TimeWheels';
import { CountdownTip } from '../../src/ready/device/CountdownTip';
import { DeviceTitle } from '../../src/ready/device/DeviceTitle';
import { NoticeTip } from '../../src/ready/device/NoticeTip';
import { OfflineTip } from '../../src/ready/device/OfflineTip';
import { PagedList } from '../../src/ready/device/PagedList';
import { PeriodWheels } from '../../src/ready/device/PeriodWheels';
import { PowerText } from '../../src/ready/device/PowerText';
import { ControlButtons } from '../../src/ready/ui/ControlButtons';
import { Case, longTitle, Page } from './galleryPage';
import { useSamplePages } from './galleryShared';

/**
 * The offline page needs no state, so it is written in place. Its tip is handed to Page as over,
 * apart from the content, just as the notice of the device page is.
 */
export const controls: Record<string, ComponentType> = {
  'A device page': DevicePage,
  'A device page, offline': () => (
    <Page title="OfflineTip" over={<OfflineTip onHelp={() => toast.info('Help')} />}>
      <DeviceTitle name={longTitle} isOnline={false} />
    </Page>
  ),
  PeriodWheels: Period,
  PagedList: Paged,
};

function DevicePage() {
  // One state drives the countdown, the power text and the middle button, whose label and look
  // change with it.
  const [isOn, setOn] = useState(true);
  // Once pressed away, the notice stays away until the page is mounted again; over is then false,
  // which React draws as nothing.
  const [isNew, setNew] = useState(true);
  // The function form runs only on mount. Computed on every render, the end would keep moving and
  // the countdown would start over. 3,909,000 ms are 1 hour, 5 minutes and 9 seconds.
  const [until] = useState(() => Date.now() + 3_909_000);
  return (
    <Page title="ControlButtons" over={isNew && <NoticeTip onPress={() => setNew(false)} />}>
      <View style={styles.device}>
        <DeviceTitle name="Reading lamp" isOnline />
        <CountdownTip until={until} isOn={isOn} />
        <PowerText isOn={isOn} />
        <ControlButtons
          buttons={[
            { name: 'Timer', icon: 'clock', onPress: () => toast.info('Timer') },
            { name: isOn ? 'On' : 'Off', icon: 'power', isOn, onPress: () => setOn(!isOn) },
            { name: 'Settings', icon: 'settings', color: '#13c69a', onPress: () => toast.info('Settings') },
          ]}
        />
      </View>
    </Page>
  );
}

function Period() {
  // The sample period runs past midnight, from 22:00 to 6:30, so the end is smaller than the
  // start. The case title joins the bare numbers and reads "22:0 to 6:30".
  const [from, setFrom] = useState<HourAndMinute>([22, 0]);
  const [to, setTo] = useState<HourAndMinute>([6, 30]);
  return (
    <Page title="PeriodWheels">
      <Case title={`${from.join(':')} to ${to.join(':')}`}>
        <Card style={styles.flat}>
          <PeriodWheels
            from={from}
            to={to}
            onChange={(start, end) => {
              // The wheels report both ends at once, so both are stored, even if only one has
              // moved.
              setFrom(start);
              setTo(end);
            }}
          />
        </Card>
      </Case>
    </Page>
  );
}

function Paged() {
  // The pages come from a shared hook; this page only says how a row is drawn from its number.
  const pages = useSamplePages();
  return (
    <Screen noScroll header={{ title: 'PagedList' }}>
      <PagedList
        pages={pages}
        renderItem={(number) => (
          <ListItem onPress={() => toast.info(`Row ${number}`)}>{`Row ${number}`}</ListItem>
        )}
      />
    </Screen>
  );
}

/**
 * flat takes away the card's outer margin, since the case around it already sets it apart.
 */
const styles = StyleSheet.create({ device: { paddingTop: 32, gap: 24 }, flat: { margin: 0 } });

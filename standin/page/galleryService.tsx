import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '../../src/core/ui/Checkbox';
import { EmptyView } from '../../src/core/ui/EmptyView';
import { FitText } from '../../src/core/ui/FitText';
import { Gradient } from '../../src/core/ui/Gradient';
import { Icon } from '../../src/core/ui/Icon';
import { Image } from '../../src/core/ui/Image';
import type { ButtonType } from '../../src/core/ui/look';
import { Text } from '../../src/core/ui/Text';
import { toast } from '../../src/core/ui/toast';
import { ActionSheet } from '../../src/ready/service/ActionSheet';
import { colors } from '../../src/service/colors';
import { Button } from '../../src/service/components/Button';
import { ConfirmDialog } from '../../src/service/components/ConfirmDialog';
import { DevicePicture } from '../../src/service/components/DevicePicture';
import { Footer } from '../../src/service/components/Footer';
import { PagedList } from '../../src/service/components/PagedList';
import { PaymentErrorDialog } from '../../src/service/components/PaymentErrorDialog';
import { Popup } from '../../src/service/components/Popup';
import { Screen, type ScreenProps } from '../../src/service/components/Screen';
import { SettingsRow } from '../../src/service/components/SettingsRow';
import { SwitchRow } from '../../src/service/components/SwitchRow';
import { showDialog } from '../../src/service/components/showDialog';
import type { PaymentError } from '../../src/service/paymentErrors';
import { planLevels } from '../../src/service/planLevels';
import { paymentExhibits } from './galleryPayment';
import { useSamplePages } from './galleryShared';

const longTitle = 'Verwaltung der Zahlungsmethoden und automatischen Verlängerungen';
const longText =
  'Sie haben bereits einen Dienst mit automatischer Verlängerung. Bitte kündigen Sie dieses Abonnement, bevor Sie ein weiteres abschließen.';

function Page({ title, children, ...rest }: { title: string; children: ReactNode } & ScreenProps) {
  return (
    <Screen header={{ title }} {...rest}>
      <View style={styles.page}>{children}</View>
    </Screen>
  );
}

const buttonTypes: ButtonType[] = [
  'primary',
  'default',
  'ghost',
  'error',
  'errorGhost',
  'text',
  'transparent',
];

function Buttons() {
  const [pressed, setPressed] = useState(0);
  const press = () => setPressed(pressed + 1);
  return (
    <Page title={`Button, pressed ${pressed} times`}>
      {buttonTypes.map((type) => (
        <View key={type} style={styles.row}>
          <Button type={type} onPress={press} style={styles.half}>
            {type}
          </Button>
          <Button type={type} onPress={press} disabled style={styles.half}>
            disabled
          </Button>
        </View>
      ))}
      <Button onPress={press}>{longTitle}</Button>
      <View style={styles.row}>
        <Button size="tiny" onPress={press}>
          Pay
        </Button>
        <Button size="tiny" type="default" onPress={press}>
          Details
        </Button>
      </View>
    </Page>
  );
}

function Rows() {
  const [on, setOn] = useState(true);
  const press = () => toast.info('Pressed');
  return (
    <Screen header={{ title: 'SettingsRow and SwitchRow' }}>
      <SettingsRow title="Linked device" onPress={press} />
      <SettingsRow title="Camera" icon={<Image label="Camera" size={28} />} onPress={press} />
      <SettingsRow title="Payment method" extra="Visa 4242" icon="help" onPress={press} />
      <SettingsRow title={longTitle} extra="Jährlich, nächste Zahlung am 31.12." onPress={press} />
      <SettingsRow title="Plan" subtitle={longText} onPress={press} />
      <SettingsRow title="Not available" gray onPress={press} />
      <SettingsRow title="Version" extra="5.2" />
      <SwitchRow title="Auto-renewal" subtitle={longText} value={on} onChange={setOn} />
      <SwitchRow title="Not known" failed value={on} onChange={setOn} />
      <SwitchRow title="Disabled" disabled value={on} onChange={setOn} noDivider />
    </Screen>
  );
}

function Dialogs() {
  const [open, setOpen] = useState<string>();
  const close = (answer: string) => () => {
    setOpen(undefined);
    toast.info(answer);
  };
  const answers = { onConfirm: close('Confirmed'), onCancel: close('Cancelled') };
  return (
    <Page title="Dialogs">
      <Button onPress={() => setOpen('beside')}>Question</Button>
      <Button onPress={() => setOpen('stacked')}>Stacked</Button>
      <Button onPress={() => setOpen('alert')}>Alert with small print</Button>
      <Button onPress={() => setOpen('long')}>Long content</Button>
      <Button
        onPress={() =>
          showDialog({
            title: 'First',
            content: 'Its answer opens a second one.',
            onConfirm: () => showDialog({ title: 'Second', onGone: () => toast.info('Gone') }),
          })
        }
      >
        From any code
      </Button>
      <ConfirmDialog
        visible={open === 'beside'}
        title="Cancel Order"
        content="Are you sure to cancel this order?"
        {...answers}
      />
      <ConfirmDialog
        stacked
        visible={open === 'stacked'}
        title="Automatische Verlängerung"
        content={longText}
        confirmText="Verlängerung beibehalten"
        cancelText="Automatische Verlängerung kündigen"
        {...answers}
      />
      <ConfirmDialog
        visible={open === 'alert'}
        content="Your plan ends today."
        tip={longText}
        onConfirm={answers.onConfirm}
      />
      <ConfirmDialog
        visible={open === 'long'}
        title={longTitle}
        content={`${longText} `.repeat(12)}
        confirmText="Verlängerung beibehalten"
        cancelText="Abonnement kündigen"
        {...answers}
      />
    </Page>
  );
}

const refusals: PaymentError[] = [
  ...[50001, 50002, 50003, 50004, 50005, 50006, 50007, 50008, 50009, 50010, 'repay'].map((code) => ({
    code,
  })),
  { code: 13403, data: { orderNo: '20260412001' } },
  ...[13404, 13405, 13408, 13409, 13503, 13529, 12101, 'noMoMopayAPP', 500].map((code) => ({ code })),
];

function PaymentErrors() {
  const [error, setError] = useState<PaymentError>();
  return (
    <Page title="PaymentErrorDialog">
      <View style={styles.wrap}>
        {refusals.map((refusal) => {
          const code = String(typeof refusal === 'object' && refusal.code);
          return (
            <Button key={code} type="default" onPress={() => setError(structuredClone(refusal))}>
              {code}
            </Button>
          );
        })}
      </View>
      <PaymentErrorDialog error={error} openOrders={(target) => toast.info(JSON.stringify(target), 3)} />
    </Page>
  );
}

function Popups() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const ways = ['PayPal', 'MoMo', 'Credit card'];
  return (
    <Page title="Popups">
      <Button onPress={() => setOpen('plain')}>Popup</Button>
      <Button onPress={() => setOpen('picture')}>With pictures</Button>
      <Button
        onPress={() =>
          ActionSheet.show({
            title: 'Pay with',
            options: ways.map((way) => ({ label: way, value: way })),
            onChange: toast.info,
          })
        }
      >
        ActionSheet
      </Button>
      <Button
        onPress={() =>
          ActionSheet.show({ options: [{ label: 'Delete', value: 'Deleted' }], onChange: toast.info })
        }
      >
        ActionSheet with one choice
      </Button>
      <Popup visible={open === 'plain'} onClose={close} title={longTitle}>
        <Text>{longText}</Text>
      </Popup>
      <Popup
        visible={open === 'picture'}
        onClose={close}
        noClose
        picture={<Icon name="success" size={64} />}
        background={<Gradient colors={['#fdeed9', '#ffffff']} style={StyleSheet.absoluteFill} />}
      >
        <Text align="center" style={styles.apart}>
          {longText}
        </Text>
        <Button onPress={close}>OK</Button>
      </Popup>
    </Page>
  );
}

function Footers() {
  const [taken, setTaken] = useState({ header: 0, footer: 0 });
  return (
    <Screen
      header={{
        title: `${taken.header} above, ${taken.footer} below`,
        onLayout: ({ nativeEvent }) => setTaken((last) => ({ ...last, header: nativeEvent.layout.height })),
      }}
      scrollViewProps={{ contentContainerStyle: { padding: 16 } }}
      foot={
        <Footer onLayout={({ height }) => setTaken((last) => ({ ...last, footer: height }))}>
          <Button onPress={() => toast.info('Pressed')}>Subscribe</Button>
        </Footer>
      }
    >
      {Array.from({ length: 12 }, (_, index) => (
        <Text key={String(index)}>{longText}</Text>
      ))}
    </Screen>
  );
}

function Plans() {
  return (
    <Page title="Plan levels">
      {Object.values(planLevels).map(({ name, paint }) => (
        <View key={name} style={[styles.plan, { backgroundColor: paint.strategyListBg }]}>
          <View style={styles.row}>
            <Text size={20} bold color={paint.textColor} style={styles.half}>
              {name}
            </Text>
            <Image name={paint.markerIcon} style={styles.badge} />
            <Gradient across colors={paint.strategyLabelColors} style={styles.label}>
              <Text size={12} color={paint.strategyLabelFont}>
                In Service
              </Text>
            </Gradient>
          </View>
          <Text size={14} color={paint.timeColor}>
            31.12.2026,{' '}
            <Text size={14} color={paint.countColor}>
              8
            </Text>{' '}
            devices,{' '}
            <Text size={14} color={paint.goodsHighLightColor}>
              6 days
            </Text>{' '}
            left
          </Text>
          <View style={styles.row}>
            <View
              style={[
                styles.good,
                { borderColor: paint.goodsSelect, backgroundColor: paint.goodsBackGround },
              ]}
            >
              <Text bold color={paint.goodsSelect}>
                Yearly Plan
              </Text>
            </View>
            <View style={[styles.good, { borderColor: colors.uncheck, backgroundColor: colors.white }]}>
              <Text color={paint.textColor}>Monthly Plan</Text>
            </View>
          </View>
          <Text size={12} color={paint.strategyAutoRenew}>
            Auto Renew
          </Text>
          <Gradient colors={paint.deviceLinearGradient} style={styles.fade} />
        </View>
      ))}
    </Page>
  );
}

function Colors() {
  return (
    <Page title="Colours">
      <View style={styles.wrap}>
        {Object.entries(colors).map(([name, color]) => (
          <View key={name} style={styles.swatch}>
            <View style={[styles.colour, { backgroundColor: color }]} />
            <Text size={10} numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </Page>
  );
}

function Rest() {
  const [agreed, setAgreed] = useState(false);
  const picture = 'https://pictures.standin.test/camera.png';
  return (
    <Page title="Texts, boxes, pictures">
      <FitText size={24} bold>
        {longTitle}
      </FitText>
      <FitText size={24} lines={2}>
        {longText}
      </FitText>
      <Checkbox checked={agreed} onChange={setAgreed}>
        I agree to the terms of service
      </Checkbox>
      <Checkbox defaultChecked checkedColor={colors.compareText}>
        Keeps its own state
      </Checkbox>
      <View style={styles.row}>
        <Checkbox checked disabled size={30} label="on" />
        <Checkbox checked={false} disabled size={30} label="off" />
      </View>
      <DevicePicture uri={picture} deviceId="cam-1" cloudKey="key" style={styles.picture} />
    </Page>
  );
}

function Paged() {
  const pages = useSamplePages();
  return (
    <Screen noScroll header={{ title: 'PagedList' }}>
      <PagedList
        pages={pages}
        renderItem={(number) => <SettingsRow title={`Row ${number}`} />}
        loadingView={<SettingsRow loading title="Row" />}
        refreshing={pages.state === 'loading'}
        onRefresh={pages.reload}
      />
    </Screen>
  );
}

const again = () => toast.info('Again');

export const serviceExhibits: Record<string, ComponentType> = {
  Button: Buttons,
  SettingsRow: Rows,
  ConfirmDialog: Dialogs,
  PaymentErrorDialog: PaymentErrors,
  ...paymentExhibits,
  Popup: Popups,
  Footer: Footers,
  Plans,
  Colours: Colors,
  Rest,
  PagedList: Paged,
  'EmptyView with a button': () => (
    <Page title="Not signed in">
      <EmptyView message="Sign in to use more functions">
        <Button onPress={() => toast.info('Sign in')}>Sign in</Button>
      </EmptyView>
    </Page>
  ),
  'Screen, loading': () => <Screen header={{ title: 'Loading' }} shows={{ failed: false, reload: again }} />,
  'Screen, failed': () => <Screen header={{ title: longTitle }} shows={{ failed: true, reload: again }} />,
  'Screen, failed without a header': () => (
    <Screen noHeader why="This plan is no longer sold." shows={{ failed: true, reload: again }} />
  ),
  'Screen, empty': () => (
    <Screen header={{ title: 'Empty' }} empty shows={{ answer: [], failed: false, reload: again }} />
  ),
  'Screen, title fades in': () => (
    <Screen
      header={{ title: 'Quvo Protect', floating: true, right: <Icon name="help" size={24} /> }}
      titleFadesIn
      background={<Gradient colors={['#fdeed9', '#f7f7f7']} style={styles.top} />}
    >
      <View style={styles.page}>
        <Text size={23} bold>
          Quvo Protect
        </Text>
        {Array.from({ length: 12 }, (_, index) => (
          <Text key={String(index)}>{longText}</Text>
        ))}
      </View>
    </Screen>
  ),
};

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  half: { flex: 1 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  list: { gap: 12 },
  apart: { marginBottom: 20 },
  plan: { borderRadius: 12, padding: 16, gap: 10 },
  badge: { width: 60, height: 30 },
  label: { borderRadius: 10, paddingHorizontal: 10, paddingVertical: 3 },
  good: { flex: 1, alignItems: 'center', borderRadius: 8, borderWidth: 1, padding: 12 },
  fade: { height: 24, borderRadius: 4 },
  swatch: { width: '22%', gap: 4 },
  colour: { height: 36, borderRadius: 6, borderWidth: 1, borderColor: '#eee' },
  picture: { width: 160, height: 90, borderRadius: 8 },
  top: { height: 300 },
});

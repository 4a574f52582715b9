import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useFinish } from '../../../../core/screen/useFinish';
import { useLoad } from '../../../../core/screen/useLoad';
import { Card } from '../../../../core/ui/Card';
import { Divider } from '../../../../core/ui/Divider';
import { Input, type InputProps } from '../../../../core/ui/Input';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { Text } from '../../../../core/ui/Text';
import { Touchable } from '../../../../core/ui/Touchable';
import { pageMargin } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { Tick } from '../../../../device/components/Tick';
import { tell, tellFailure } from '../../../../device/failures';
import { DevicePage } from '../../page/DevicePage';
import { useOnline } from '../../panel';
import { readDevice } from '../../readDevice';
import { usePageWords, useParams } from '../../routes';
import { useTexts } from '../../texts';
import { Hint } from './Hint';
import { isOpen, moveTo, passwords } from './wifi';

const withoutFirstBlank = /^[^ ]/;

/** An iPhone's other keyboards write ’ for ' and — for -- while a password can be seen. */
const asItIsTyped = { keyboardType: 'ascii-capable' } as const;

/** Moves the device to another network, which the user may have to name first. */
export function WifiPassword() {
  const t = useTexts();
  const say = usePageWords();
  const { info } = useParams<'DeviceNetworkPassword'>();
  const [name, setName] = useState(info.SSID);
  const needsPassword = !isOpen(info);
  const { answer: found } = useLoad(() => passwords.get(info.SSID), { once: true });
  const [typed, setTyped] = useState<string>();
  const password = typed ?? found ?? '';
  const [isWanted, setWanted] = useState<boolean>();
  const isKept = isWanted ?? Boolean(found);
  const { busy, finish } = useFinish();
  const isOnline = useOnline();

  function keep() {
    if (isKept) passwords.keep(name).catch(() => undefined);
    setWanted(!isKept);
  }

  const save = () =>
    finish(async () => {
      let outcome = say('network_alertCheck');
      if (needsPassword) {
        // A phone that cannot keep a password can still send it.
        await passwords.keep(name, isKept ? password : undefined).catch(() => {
          outcome = t('panel:passwordNotKept');
        });
      }
      await moveTo(name, needsPassword ? password : '');
      tell(outcome);
      readDevice().catch(() => undefined);
    }, tellFailure);

  return (
    <DevicePage
      foot={
        <Button onPress={save} busy={busy} disabled={!isOnline || !name || (needsPassword && !password)}>
          {say('network_save', t('component:save'))}
        </Button>
      }
    >
      <PageTitle>{say('network_wlan')}</PageTitle>
      <Hint says="network_ghz" about="wifiOnly" />
      <Card style={styles.card}>
        <Field
          label={t('panel:wifi')}
          value={name}
          onChangeText={setName}
          placeholder={t('panel:wifiName')}
          editable={!info.SSID}
          noClear={Boolean(info.SSID)}
        />
        {needsPassword && (
          <>
            <Divider style={styles.divider} />
            <Field
              label={say('network_password')}
              value={password}
              onChangeText={setTyped}
              placeholder={say('network_enterPassword')}
              secret
              {...(Platform.OS === 'ios' && asItIsTyped)}
              sealed={Boolean(found) && typed === undefined}
            />
          </>
        )}
      </Card>
      {needsPassword && (
        <Touchable role="checkbox" aria-checked={isKept} onPress={keep} style={styles.keep}>
          <Tick chosen={isKept} />
          <Text size={14} style={styles.words}>
            {say('network_savePassword')}
          </Text>
        </Touchable>
      )}
    </DevicePage>
  );
}

function Field({ label, ...input }: InputProps & { label: string }) {
  return (
    <View style={styles.field}>
      <Text size={13} dim style={styles.label}>
        {label}
      </Text>
      <Input
        {...input}
        accepts={withoutFirstBlank}
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12 },
  field: { paddingTop: 12 },
  label: { paddingHorizontal: 16 },
  input: { paddingStart: 16 },
  divider: { marginStart: 16 },
  keep: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: pageMargin,
  },
  words: { flexShrink: 1 },
});

import { StyleSheet } from 'react-native';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { Working } from '../../core/ui/Working';
import { servicePictures } from '../../pictures/service';
import { picturesIn } from '../../service/pictures';
import { useTexts } from '../../service/texts';
import { payWayOf } from './payWays';

const ink = '#12306b';

const pictures = picturesIn('e0fea911603f43a5912432b210b24fd9_20230911', servicePictures);

/** One way to pay. A way that the app does not know yet has no name. */
export function PayButton({
  payAppId,
  onPress,
  busy,
  disabled,
  elementId,
}: {
  payAppId: string;
  onPress: () => void;
  /** The payer is being sent off. */
  busy: boolean;
  disabled: boolean;
  elementId: string;
}) {
  const t = useTexts();
  const { name, logo, border } = payWayOf(payAppId) ?? {};
  const words = (
    <Text bold color={ink} align="center">
      {name?.(t)}
    </Text>
  );
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled || busy}
      aria-busy={busy}
      elementId={elementId}
      label={name?.(t)}
      style={[
        styles.button,
        border && { backgroundColor: '#e9f2fe', borderColor: border },
        disabled && styles.off,
      ]}
    >
      <Working busy={busy} color={ink}>
        {logo?.replacesName ? (
          <Image
            uri={pictures(logo.picture)}
            fit="contain"
            fallbackFirst
            fallback={words}
            style={styles.logo}
          />
        ) : (
          words
        )}
      </Working>
      {logo && !logo.replacesName && <Image uri={pictures(logo.picture)} size={25} fallback={null} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 2,
    borderColor: '#e0e0e0',
    borderRadius: 22,
    paddingHorizontal: 20,
    paddingVertical: 6,
  },
  off: { opacity: 0.4 },
  logo: { width: 62, height: 20, alignItems: 'center', justifyContent: 'center' },
});

import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { cloudPicture } from '../../pictures/names';
import { idOf } from './product';
import type { Right } from './records';
import { showRight } from './showRight';

/** What a plan brings. A right that has a description opens it. */
export function RightsList({
  rights,
  level = 'basic',
  elementId = idOf('right.open'),
  onDone,
}: {
  rights: readonly Right[];
  /** Colours the pictures. */
  level?: string;
  elementId?: string;
  /** The user has read enough. */
  onDone?: () => void;
}) {
  return (
    <View>
      {rights.map((right) => {
        const { rightsType, rightsName, descr } = right;
        return (
          <Touchable
            key={rightsType}
            onPress={descr ? () => showRight(right, rights, onDone) : undefined}
            elementId={elementId}
            style={styles.right}
          >
            <RightPicture right={right} level={level} />
            <Text size={15} style={styles.name}>
              {rightsName}
            </Text>
            {descr ? <Icon name="info" size={20} /> : null}
          </Touchable>
        );
      })}
    </View>
  );
}

function RightPicture({ right: { rightsType, imgUrl }, level }: { right: Right; level: string }) {
  const own = (
    <Image name={cloudPicture(`${level.toLowerCase()}EquityIcon_${rightsType}`)} size={36} fallback={null} />
  );
  return imgUrl ? <Image uri={imgUrl} size={36} fallback={own} /> : own;
}

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 8 },
  name: { flex: 1, lineHeight: 20 },
});

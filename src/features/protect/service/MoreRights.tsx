import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { Card } from '../../../core/ui/Card';
import { Chevron } from '../../../core/ui/Chevron';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../../plans/BlockTitle';
import { GuideTarget } from '../../plans/camera/guideTargets';
import { moreRights } from './rights';

/** What else the plan brings: pictures at first, and on demand the ways there. */
export function MoreRights({
  rights,
  level,
  camera,
}: {
  rights: readonly string[];
  level: string;
  camera: DeviceTriple;
}) {
  const t = useTexts();
  const [open, setOpen] = useState(false);
  const set = level === 'plus' || level === 'entry' ? level : 'basic';
  const known = rights.flatMap((type) => {
    const right = moreRights[type];
    return right ? [{ type, ...right, picture: `icon_more_${right.picture}_${set}` as const }] : [];
  });
  if (known.length === 0) return null;
  return (
    <GuideTarget part="more">
      <Card style={styles.card}>
        <View style={styles.head}>
          <View style={styles.title}>
            <BlockTitle>{t('device.more.equity')}</BlockTitle>
          </View>
          {!open && (
            <Text
              size={14}
              color={colors.theme}
              onPress={() => setOpen(true)}
              elementId="QuvoProtectServiceDetail_showMoreEquity_7901da"
            >
              {t('button.detail')}
            </Text>
          )}
        </View>
        {open ? (
          known.map(({ type, text, picture, open }) => (
            <Touchable
              key={type}
              onPress={() => open(camera).catch(tellFailure)}
              elementId={`QuvoProtectServiceDetail_skip${type}_372db3`}
              style={styles.right}
            >
              <Image name={picture} size={32} fallback={null} />
              <Text size={15} style={styles.name}>
                {t(text)}
              </Text>
              <Chevron />
            </Touchable>
          ))
        ) : (
          <View style={styles.pictures}>
            {known.map(({ type, text, picture }) => (
              <Image key={type} name={picture} size={32} label={t(text)} fallback={null} />
            ))}
          </View>
        )}
      </Card>
    </GuideTarget>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  name: { flex: 1, lineHeight: 20 },
});

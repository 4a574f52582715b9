import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { sendViewRenderStamp } from '../../../core/reports/analytics';
import { Card } from '../../../core/ui/Card';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import type { PictureName } from '../../../pictures/names';
import { colors } from '../../../service/colors';
import { BlockTitle } from '../BlockTitle';

/** What the service is in a few words. */
export function SloganCard({
  picture,
  title,
  text,
  children,
}: {
  picture: PictureName;
  title: string;
  text: string;
  children?: ReactNode;
}) {
  return (
    <Card onLayout={() => sendViewRenderStamp('IntroduceRender')} style={styles.card}>
      <Image name={picture} mirrors fallback={null} style={styles.picture} />
      <BlockTitle>{title}</BlockTitle>
      <Text size={14} color={colors.tip} style={styles.words}>
        {text}
      </Text>
      {children}
    </Card>
  );
}

export const sloganPadding = 16;

const styles = StyleSheet.create({
  card: { padding: sloganPadding, gap: 8 },
  picture: { position: 'absolute', top: 0, end: 0, width: 219, height: 147, opacity: 0.6 },
  words: { lineHeight: 20 },
});

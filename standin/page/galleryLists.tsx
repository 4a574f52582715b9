import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../src/core/ui/Divider';
import { SwipeRow } from '../../src/core/ui/SwipeRow';
import { Text } from '../../src/core/ui/Text';
import { toast } from '../../src/core/ui/toast';
import { ListItem } from '../../src/device/components/ListItem';
import { ListView } from '../../src/device/components/ListView';
import { Screen } from '../../src/device/components/Screen';
import { longTitle, Page } from './galleryPage';

export const pages: Record<string, ComponentType> = {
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
  'Screen, failed': () => <Screen header={{ title: longTitle }} shows={{ failed: true, reload }} />,
  'Screen, empty': () => (
    <Screen header={{ title: 'Empty' }} empty shows={{ answer: [], failed: false, reload }} />
  ),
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

const reload = () => toast.info('Again');

function Lists({ refreshing = false, failed = false, rows = 40 }) {
  const [data, setData] = useState(() => Array.from({ length: rows }, (_, index) => `Device ${index + 1}`));
  const [busy, setBusy] = useState(refreshing);
  return (
    <Screen noScroll header={{ title: 'ListView' }}>
      <ListView
        data={data}
        noMore
        shows={{
          failed,
          loading: busy,
          reload() {
            setBusy(true);
            setTimeout(() => setBusy(false), 1500);
          },
        }}
        keyExtractor={(name) => name}
        renderItem={(name) => (
          <SwipeRow action="Remove" onAction={() => setData(data.filter((row) => row !== name))}>
            <ListItem onPress={() => toast.info(name)}>{name}</ListItem>
          </SwipeRow>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });

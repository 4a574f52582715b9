import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '../../src/core/ui/Divider';
import { EmptyView } from '../../src/core/ui/EmptyView';
import { Gradient } from '../../src/core/ui/Gradient';
import { HeaderIcon } from '../../src/core/ui/HeaderIcon';
import { closeSwipedRow, SwipeRow } from '../../src/core/ui/SwipeRow';
import { Text } from '../../src/core/ui/Text';
import { toast } from '../../src/core/ui/toast';
import { Button } from '../../src/device/components/Button';
import { ListItem } from '../../src/device/components/ListItem';
import { ListView, type ListViewProps } from '../../src/device/components/ListView';
import { Screen } from '../../src/device/components/Screen';
import { longTitle, Page } from './galleryPage';

export const pages: Record<string, ComponentType> = {
  ListView: () => <Lists />,
  'ListView, 1000 rows': () => <Lists rows={1000} />,
  'ListView, empty': () => <Lists rows={0} />,
  'ListView, first load': () => <Lists rows={0} refreshing />,
  'ListView, first load in its own way': () => (
    <Lists rows={0} refreshing loadingView={<ListItem loading>Device</ListItem>} />
  ),
  'ListView, failed': () => <Lists rows={0} failed />,
  'ListView, failed in its own way': () => (
    <Lists rows={0} failed errorView={<EmptyView title="The shop is closed" onPress={reload} />} />
  ),
  'SwipeRow, with more behind it': SwipedRows,
  'Screen, loading': () => (
    <Page title="Loading" loading>
      <Text>{longTitle}</Text>
    </Page>
  ),
  'Screen, failed': () => <Screen header={{ title: longTitle }} shows={{ failed: true, reload }} />,
  'Screen, without a header': () => (
    <Screen noHeader title={longTitle}>
      <View style={styles.page}>
        <HeaderIcon icon="back" label="Back" onPress={() => toast.info('Back')} />
      </View>
    </Screen>
  ),
  'Screen, title at the start': () => (
    <Page
      title={longTitle}
      header={{
        title: 'Living room',
        titleAlign: 'start',
        color: '#ffffff',
        right: <HeaderIcon icon="settings" color="#ffffff" label="Settings" onPress={reload} />,
        backdrop: <Gradient across colors={['#1c1f24', '#5c6470']} style={StyleSheet.absoluteFill} />,
      }}
    >
      <Text>Its bar has a ground of its own, too.</Text>
    </Page>
  ),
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

function SwipedRows() {
  const does = (what: string) => () => {
    closeSwipedRow();
    toast.info(what);
  };
  const remove = { action: 'Remove', onAction: does('Remove') };
  return (
    <Screen header={{ title: 'SwipeRow' }}>
      <SwipeRow {...remove}>
        <ListItem>Moves towards its start</ListItem>
      </SwipeRow>
      <SwipeRow {...remove} atStart>
        <ListItem>Moves towards its end</ListItem>
      </SwipeRow>
      <SwipeRow
        {...remove}
        width={200}
        behind={
          <View style={styles.behind}>
            <Button size="small" type="border" onPress={does('Rename')}>
              Rename
            </Button>
            <Button size="small" onPress={does('Remove')}>
              Remove
            </Button>
          </View>
        }
      >
        <ListItem>Has two buttons behind it</ListItem>
      </SwipeRow>
    </Screen>
  );
}

const reload = () => toast.info('Again');

type ListsProps = Pick<ListViewProps<string>, 'errorView' | 'loadingView'> & {
  refreshing?: boolean;
  failed?: boolean;
  rows?: number;
};

function Lists({ refreshing = false, failed = false, rows = 40, ...views }: ListsProps) {
  const [data, setData] = useState(() => Array.from({ length: rows }, (_, index) => `Device ${index + 1}`));
  const [busy, setBusy] = useState(refreshing);
  return (
    <Screen noScroll header={{ title: 'ListView' }}>
      <ListView
        {...views}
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

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  behind: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});

import { StyleSheet } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Tabs } from '../../../core/ui/Tabs';
import { useNeeded } from '../planCache';
import { idOf, product } from '../product';
import { RightsList } from '../RightsList';
import { ScopeNote } from '../ScopeNote';
import { forSale } from '../shop/forSale';
import { levelNames, levelsOnSale } from './levelsOnSale';
import { useFront } from './useFront';

/** What each level gives, for somebody who only begins to read about plans. */
export function LevelsBlock() {
  const { answer: rights } = useNeeded('rights');
  const { answer: goods } = useNeeded('goods');
  const levels = levelsOnSale(rights, goods && forSale(goods));
  const names = levels.map(({ level }) => level);
  const [front, turnTo] = useFront(names);
  const shown = levels.find(({ level }) => level === front);
  if (!shown) return null;
  return (
    <Card style={styles.card}>
      <Tabs
        tabs={levelNames(names)}
        chosen={shown.level}
        onChoose={turnTo}
        elementId={idOf('introduction.tab')}
        color={product().paintOf(shown.level).goodsSelect}
      />
      <RightsList rights={shown.attrList ?? []} level={shown.level} />
      <ScopeNote />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, paddingTop: 4, gap: 8 } });

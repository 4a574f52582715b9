/*
 * Shows the state of the camera's memory card in one line and, for a card in the normal state, its
 * room in words and as a bar. The card comes from useMemoryCard, and whatever else that hook
 * returns describes the reading and goes to Value. One condition, leadsOn, governs both the press
 * and the arrow, so the arrow appears only where the cell really opens StorageDetail.
 */
import { StyleSheet, View } from 'react-native';
import { Chevron } from '../../../../core/ui/Chevron';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { colorOf, groundOf } from '../../colors';
import { Value } from '../../page/Note';
import { drawWords } from '../../page/Row';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { useGuest } from '../../panel';
import { useNavigation } from '../../routes';
import { textOf } from '../../texts';
import { StorageBar } from './StorageBar';
import { roomInWords, stateWords, useMemoryCard } from './storage';

/** The camera's memory card: whether there is one, and how full it is. Its owner can go on to it. */
export function StorageCell(cell: NodeProps) {
  const { push } = useNavigation();
  // An offline camera makes the cell grey, and as leadsOn asks for 'free', the card's page cannot
  // be opened then.
  const { settings, spot } = useNode(cell, { offline: 'grey' });
  const isGuest = useGuest();
  const { card, ...reading } = useMemoryCard();
  const say = (key: string) => textOf(key, cell.node.id);
  const color = colorOf(settings.textColor);
  // Falsy too while the card has not been read. A broken card does lead on, because the page
  // behind can format it.
  const leadsOn = card && card.state !== 'missing' && !isGuest && spot.standing === 'free';

  // The figures and the bar are left out for a forbidden cell, even when the card has been read.
  // Other states than normal have only their words.
  return (
    <Spot
      {...spot}
      onPress={leadsOn ? () => push('StorageDetail', { cell: cell.node.id }) : undefined}
      style={[styles.cell, groundOf(settings)]}
    >
      <View style={styles.line}>
        <Icon name="memoryCard" size={22} color={color} />
        <View style={styles.title}>
          {drawWords({ text: say('local_storage'), size: 17, color: settings.textColor })}
        </View>
        <Value of={reading} standing={spot.standing}>
          {card && say(stateWords[card.state])}
        </Value>
        {leadsOn && <Chevron style={styles.arrow} />}
      </View>
      {card?.state === 'normal' && spot.standing !== 'forbidden' && (
        <View style={styles.card}>
          <View style={styles.line}>
            <Text size={13} dim numberOfLines={1} style={styles.title}>
              {say('storage_card')}
            </Text>
            <Text size={13} dim>
              {roomInWords(card)}
            </Text>
          </View>
          <StorageBar card={card} height={8} />
        </View>
      )}
    </Spot>
  );
}

/**
 * The 34 of the card's lines is the icon's 22 plus the gap of 12, which sets them under the title.
 * It has to follow when either changes.
 */
const styles = StyleSheet.create({
  cell: { justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  // As in a row.
  arrow: { marginStart: -6 },
  card: { marginStart: 34, gap: 8 },
});

/*
 * Shows the state and room of the camera's memory card and starts its formatting. The call only
 * sets the work going, so the page keeps a mark through useFormatting, set by begin before the
 * call and taken back by end if the call fails. While the mark stands the button is disabled and
 * leaving the page needs a confirmation. How the formatting ended is told in words when a notice
 * of the device carries it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../../core/screen/useTask';
import { useUnsaved } from '../../../../core/screen/useUnsaved';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { pageMargin } from '../../../../core/ui/window';
import { Button } from '../../../../device/components/Button';
import { Dialog, type DialogOptions } from '../../../../device/components/Dialog';
import { GlyphPicture } from '../../../../device/components/GlyphPicture';
import { tell, tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { useNotices } from '../../ownNotices';
import { DevicePage } from '../../page/DevicePage';
import { useNavigation, usePageWords } from '../../routes';
import { own } from '../../template';
import { useTexts } from '../../texts';
import { StorageBar } from './StorageBar';
import { formatEnds, roomInWords, stateWords, useMemoryCard } from './storage';
import { useFormatting } from './useFormatting';

/** The camera's memory card, which can be formatted here. The camera tells when it is done, whoever asked for it. */
export function StorageDetail() {
  const t = useTexts();
  const theme = useTheme();
  const say = usePageWords();
  const { card, isUnread, readAgain } = useMemoryCard();
  const { run } = useTask();
  // The mark outlives the page: who leaves and returns finds the formatting still under way. It
  // also ends without a notice, once the card has more free room or after five minutes.
  const { isFormatting, begin, end } = useFormatting(card);
  const { goBack } = useNavigation();
  // The question is spread last, so a title of its own would replace the common one.
  const ask = (question: DialogOptions) => Dialog.show({ title: say('notice'), ...question });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only of a card that is broken when the page opens
  useEffect(() => {
    // Judged once, on the card as it is known when the page opens; the cell leads here only with a
    // card that it has read. One that breaks later changes the text below but raises no dialog.
    // Who cancels stays and can format the card.
    if (card?.state === 'broken') {
      ask({ content: say('storage_abnormal'), confirmText: t('common:exit'), onConfirm: goBack });
    }
  }, []);

  useNotices(({ content }) => {
    // A notice whose storageFormat has no words in formatEnds is passed over.
    const words = own(formatEnds, content?.storageFormat);
    if (words) tell(say(words));
  });

  // Leaving happens only through the confirm button, and it does not stop the formatting.
  useUnsaved(isFormatting, (leave) =>
    ask({ content: say('sure_exit'), confirmText: t('common:exit'), onConfirm: leave }),
  );

  const format = () =>
    run(
      async () => {
        // This has to come before the call: the camera could report its end before the call
        // returns, and a mark set after that would wait for an end already past.
        begin();
        await deviceCalls.call('StorageFormat');
      },
      (reason) => {
        // A call that failed brings no end from the camera, so without this the button would stay
        // disabled although nothing is being formatted.
        end();
        tellFailure(reason);
      },
      () =>
        Dialog.confirmed({
          title: say('notice'),
          content: say('notice_hint'),
          confirmText: say('formate_storage'),
          irreversible: true,
        }),
    );

  // The button is there for a broken card as well, but not for a missing one. Only a normal card
  // has figures and a bar; the other states are put in words.
  return (
    <DevicePage
      title={t('panel:memoryCard')}
      shows={{ answer: card, failed: isUnread, reload: readAgain }}
      foot={
        card &&
        card.state !== 'missing' && (
          <Button onPress={format} disabled={isFormatting} color={theme.danger}>
            {say(isFormatting ? 'formatting' : 'formate_storage')}
          </Button>
        )
      }
    >
      {card && (
        <View style={styles.card}>
          <GlyphPicture glyph="memoryCard" size={96} />
          {card.state === 'normal' && (
            <View style={styles.bar}>
              <StorageBar card={card} height={16} />
            </View>
          )}
          <Text size={17} align="center" color={card.state === 'broken' ? theme.danger : undefined}>
            {card.state === 'normal' ? roomInWords(card) : say(stateWords[card.state])}
          </Text>
        </View>
      )}
    </DevicePage>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 24, paddingTop: 40, paddingHorizontal: 2 * pageMargin },
  bar: { alignSelf: 'stretch' },
});

/*
 * Lists the voices from the panel's API and marks the one the device speaks with. Two sources have
 * to answer first, the list through useLoad and the current voice through useVoice. Choosing one
 * hands it to useVoice, whose awaited id shows that button as busy and disables the others until
 * the wait ends.
 */
import { useLoad } from '../../../../core/screen/useLoad';
import { Card } from '../../../../core/ui/Card';
import { SectionTitle } from '../../../../core/ui/SectionTitle';
import { Button } from '../../../../device/components/Button';
import { ListItem } from '../../../../device/components/ListItem';
import { Unread } from '../../page/Note';
import { panelApi } from '../../panelApi';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';
import { useVoice } from './useVoice';

/** The languages that the device can speak. */
export function Voices() {
  const t = useTexts();
  const say = usePageWords();
  const { answer: voices, failed, reload } = useLoad(panelApi.getVoices, { once: true });
  const { inUse, awaited, isWaiting, isUnread, readAgain, choose } = useVoice();
  // Without the current voice, each button would offer its language as unused, so the rows wait
  // for both answers. If both failed, the reload repeats the list first and then the voice.
  const isKnown = voices && !isWaiting && !isUnread;
  // An empty list hides the whole section, while a list not yet loaded is undefined and keeps the
  // waiting row.
  if (voices?.length === 0) return null;

  return (
    <>
      <SectionTitle>{t('voice:language')}</SectionTitle>
      <Card>
        {isKnown ? (
          voices.map((voice) => (
            <ListItem
              key={voice.id}
              extra={
                <Button
                  size="small"
                  type={String(voice.id) === inUse ? 'primary' : 'border'}
                  onPress={() => choose(voice)}
                  busy={String(voice.id) === awaited}
                  disabled={awaited !== undefined && String(voice.id) !== awaited}
                >
                  {say(String(voice.id) === inUse ? 'language_using' : 'language_use')}
                </Button>
              }
            >
              {voice.name}
            </ListItem>
          ))
        ) : (
          <ListItem loading={!failed && !isUnread} extra={<Unread onPress={failed ? reload : readAgain} />}>
            {t('voice:language')}
          </ListItem>
        )}
      </Card>
    </>
  );
}

/*
 * Switches between a poster and a player. A press on the poster builds an HTML page around the
 * film, and the messages from that page come to `hear`, which keeps the position and tells the
 * caller of play and stop. When the screen is no longer seen, the page is dropped but the position
 * stays, so the next press goes on from there.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWhileSeen } from '../../core/screen/useWhileSeen';
import { Icon } from '../../core/ui/Icon';
import { Image } from '../../core/ui/Image';
import { Touchable } from '../../core/ui/Touchable';
import { toast } from '../../core/ui/toast';
import { colors } from '../colors';
import { htmlPage, newsOf } from '../htmlPage';
import { useTexts } from '../texts';
import { HtmlFrame } from './HtmlFrame';

/** A film of the cloud's. It stands still, where it was, as soon as something covers the screen. */
export function Film({
  source,
  poster,
  width,
  height,
  onPlay,
  onStop,
  elementId,
}: {
  source: string;
  poster?: string;
  width: number;
  height: number;
  onPlay?: () => void;
  /** Told how far it has come, in seconds. */
  onStop?: (seconds: number) => void;
  elementId?: string;
}) {
  const t = useTexts();
  // The HTML as it was at the press, with the start time written into it; undefined means the
  // poster. Later positions don't change it, so they can't reload a running player.
  const [page, setPage] = useState<string>();
  // One object for the component's whole life, changed in place: a new position needs no redraw,
  // and every closure reads the current one.
  const at = useRef({ seconds: 0, plays: false }).current;

  function hear(message: unknown) {
    const { film, seconds = 0 } = newsOf(message);
    if (!film) return;
    // After the end the next press starts from 0 again. This comes before `stop`, which reports
    // the value set here.
    at.seconds = film === 'ended' ? 0 : seconds;
    if (film === 'play') {
      at.plays = true;
      onPlay?.();
    }
    if (film === 'pause') stop();
    if (film === 'error') {
      setPage(undefined);
      toast.info(t('error.loadFail'));
    }
  }

  // Each stretch of play is reported once: a pause at 12 calls onStop(12) and clears `plays`, so
  // covering the screen afterwards reports nothing.
  function stop() {
    if (at.plays) onStop?.(at.seconds);
    at.plays = false;
  }

  useWhileSeen(() => () => {
    // The report is made here because the player goes away with its page and can't be relied on to
    // send a pause of its own.
    stop();
    setPage(undefined);
  });

  return (
    <View style={[styles.film, { width, height }]}>
      {page ? (
        <HtmlFrame startsFilm page={page} onMessage={hear} />
      ) : (
        <Touchable
          label={t('film.play')}
          onPress={() => setPage(htmlPage(filmTag(source, at.seconds), width))}
          elementId={elementId}
          style={styles.poster}
        >
          <Image uri={poster} covers fallback={null} />
          <View style={styles.button}>
            <Icon name="start" size={26} color={colors.white} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

/**
 * A double quote in the address would end the src attribute early, so it is encoded. The `#t=`
 * fragment sets where play begins: 12.5 seconds give `#t=12.5`.
 */
const filmTag = (source: string, seconds: number) =>
  `<video src="${source.replaceAll('"', '%22')}#t=${seconds}" autoplay controls playsinline style="display:block;width:100%;height:100vh;object-fit:cover"></video>`;

const styles = StyleSheet.create({
  film: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.black },
  poster: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
});

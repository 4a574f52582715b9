import { type PhoneSettings, screenHeight } from '../phoneSettings';
import type { Runtime } from './runtime';
import type { Box, NativeView } from './surface';

type Screen = Pick<Runtime, 'send' | 'call'>;

/** In ms. */
const slide = 250;

/**
 * Opens with a field's focus and lies over what is at the bottom of the screen. As on a phone, the modules hear only of
 * what changes: nobody tells one that begins meanwhile.
 */
export function createKeyboard(phone: PhoneSettings, report: (fault: string) => void) {
  let focused: { screen: Screen; field: NativeView } | undefined;
  let height = 0;
  let eventCount = 0;
  let composed = '';
  let covered: { page?: Box[]; height?: number; boxes: Box[] } = { boxes: [] };

  function open(screen: Screen, field: NativeView) {
    if (focused?.field.instance === field.instance) return;
    close();
    focused = { screen, field };
    screen.send(field, 'topFocus');
    settle(screen);
  }

  function close() {
    if (!focused) return;
    const { screen, field } = focused;
    focused = undefined;
    composed = '';
    screen.send(field, 'topBlur');
    // It stays for the next field.
    setTimeout(settle, 0, screen);
  }

  function settle(screen: Screen) {
    const wanted = focused ? heightFor(focused.field) : 0;
    if (wanted === height) return;
    height = wanted;
    const endCoordinates = { screenX: 0, screenY: screenHeight - height, width: phone.width, height };
    const tell = (event: string) =>
      screen.call('RCTDeviceEventEmitter', 'emit', event, {
        duration: slide,
        easing: 'keyboard',
        endCoordinates,
      });
    const move = height ? 'Show' : 'Hide';
    if (phone.system === 'ios') tell(`keyboardWill${move}`);
    setTimeout(tell, slide, `keyboardDid${move}`);
  }

  return {
    open,
    close,

    /** Writes a text, and before it what people write by other keyboards; each key takes a moment. */
    async type(screen: Screen, field: NativeView, text: string, moment: () => Promise<unknown>) {
      open(screen, field);
      await moment();
      for (const part of [...(takesWords(field) ? words : []), text]) {
        composed = part === text ? '' : part;
        screen.send(field, 'topChange', { text: part, eventCount: ++eventCount });
        await moment();
      }
    },

    /** Does what a module wants of a field. */
    obey(screen: Screen, field: NativeView, command: string, [count, text]: unknown[]) {
      if (command === 'focus') setTimeout(open, 0, screen, field);
      if (command === 'blur' && focused?.field.instance === field.instance) setTimeout(close);
      const isHeard =
        command === 'setTextAndSelection' && typeof text === 'string' && Number(count) >= eventCount;
      if (isHeard && composed) report(`puts "${text}" in place of "${composed}", which is being composed`);
    },

    /** The same again as long as neither of both has changed. */
    over(page: Box[]) {
      if (!height) return page;
      if (covered.page !== page || covered.height !== height) {
        const keys = {
          view,
          x: 0,
          y: screenHeight - height,
          left: 0,
          top: 0,
          width: phone.width,
          height,
          children: [],
        };
        covered = { page, height, boxes: [...page, keys] };
      }
      return covered.boxes;
    },
  };
}

const view: NativeView = {
  name: 'Keyboard',
  props: { accessibilityLabel: 'keyboard', backgroundColor: '#d1d4db', zIndex: 2e6 },
  children: [],
  instance: {},
};

const heightFor = ({ props }: NativeView) => (/pad|numeric/.test(String(props.keyboardType)) ? 291 : 336);

/** As Chinese, Korean and Japanese are written: an iPhone puts narrow blanks between the syllables. */
const words = ['n', 'ni', 'ni\u2006h', 'ni\u2006hao', '你好', 'ㅈ', '지', '집', 'k', 'か', '家'];

const takesWords = ({ props: { keyboardType = 'default', secureTextEntry } }: NativeView) =>
  keyboardType === 'default' && !secureTextEntry;

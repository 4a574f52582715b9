import { waitFor } from '@testing-library/react-native';
import { createStandin, type Standin } from '../../../standin/testing';
import { textsOf } from '../../core/language/texts';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { layers } from '../../core/ui/portal';
import { toasts } from '../../core/ui/toast';
import { speakNewestTexts } from './newerTexts';

const { t } = textsOf<{ 'button.cancel': 'Cancel' }>();
const path = 'cloud.file.GetFileDownloadPath';
const file = 'https://files.standin.test/texts.json';

/** Starts Glintra's texts on a phone that speaks Chinese, with a file server that answers as told. */
function speakChinese(world: Standin, answer: () => Promise<Response>) {
  world.load('glintra');
  Object.assign(serviceConfig, { language: 'zh-CN', clientUA: btoa('{}') });
  const cloud = globalThis.fetch;
  const fetchFile = jest.fn(answer);
  globalThis.fetch = (url, init) => (url === file ? fetchFile() : cloud(url, init));
  world.cloud.next(path, { code: 10000, data: { item: [{ downloadUrl: file }] } });
  return { fetchFile, spoken: speakNewestTexts({ downloads: true }).run({}) };
}

beforeEach(() => layers.setState([], true));

test('newer texts replace the built-in ones, and are not fetched again', async () => {
  const world = createStandin();
  const first = speakChinese(world, async () => Response.json({ 'button.cancel': '算了' }));
  await first.spoken;
  expect(t('button.cancel')).not.toBe('算了');
  await waitFor(() => expect(t('button.cancel')).toBe('算了'));

  const second = speakChinese(world, async () => Response.json({}));
  await second.spoken;
  expect(t('button.cancel')).toBe('算了');
  expect(second.fetchFile).not.toHaveBeenCalled();
});

test.each([
  ['a page in place of texts', async () => new Response('<html>')],
  ['something else than texts', async () => Response.json({ error: { code: 1 } })],
  ['no connection', () => Promise.reject(new TypeError('Network request failed'))],
  [
    'a file that never ends',
    async () => Object.assign(new Response(), { json: () => new Promise(() => undefined) }),
  ],
])('%s keeps the built-in texts and offers another try', async (_, answer) => {
  const world = createStandin();
  await speakChinese(world, answer).spoken;
  const builtIn = t('button.cancel');

  await waitFor(() => expect(layers.getState()).toHaveLength(1), { timeout: 15_000 });
  expect(t('button.cancel')).toBe(builtIn);
  expect(toasts.getState()).toEqual([]);
  expect([...world.storage.keys()]).toEqual([]);
});

import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { drawIn } from '../../../standin/drawIn';
import { createTexts } from '../../core/language/texts';
import { record } from '../../core/shell/record';
import { Text } from '../../core/ui/Text';
import { readyTexts } from '../../texts/ready/languages';
import { ShareSheet } from './ShareSheet';

const page = { title: 'Protection', url: 'https://protect.standin.test' };

async function open() {
  const drawn = await drawIn('about', () => <Text>About</Text>);
  const { texts } = record();
  createTexts({ ...texts, catalogues: [...texts.catalogues, readyTexts] });
  act(() => ShareSheet.show(page));
  return drawn.world;
}

test('a page goes to a friend, and the sheet stays for the timeline', async () => {
  const world = await open();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await act(async () => fireEvent.press(screen.getByText('Chat friend')));

  expect(world.told('wechatFriends')).toEqual([page]);
  expect(screen.getByText('Chat timeline')).toBeVisible();
});

test('who has no chat app reads that, and nothing is sent', async () => {
  const world = await open();
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  await act(async () => fireEvent.press(screen.getByText('Chat timeline')));

  expect(screen.getByText('The chat app is not installed.')).toBeVisible();
  expect(world.told('wechatMoments')).toEqual([]);
});

import { host } from '../../core/bridge/operations';
import { appStore } from '../../core/shell/deviceApp';

/** Opens a web page in the language of the module. */
export async function openPage(address?: string) {
  if (!address) throw new Error('The cloud named no such page');
  const { language = 'en' } = appStore.getState().app;
  await host.openUrl(`${address}?lan=${language}`);
}

import { takeCloudTexts } from '../../core/language/texts';
import { lookUntil } from '../../core/screen/lookUntil';
import { appStore } from '../../core/shell/deviceApp';
import type { StartStep } from '../../core/shell/start';
import { withTimeLimit } from '../../core/shell/withTimeLimit';
import { firstReads } from './page/firstReads';
import { panelStore, template, thingModel } from './panel';
import { panelApi } from './panelApi';
import { readPermissions, takeDevice } from './readDevice';
import { type PageChoice, pageOf } from './template';
import { joined } from './thingModel';
import { valuesStore } from './values';

/** How long a panel waits for what it can do without at first, in ms. */
const patience = 2000;

/** Nobody waits for it, but a guest can do little until it is known. */
export const readRights: StartStep = {
  beside: true,
  run: () => lookUntil({ period: 10_000, patience: 0, look: readPermissions, onLate: () => undefined }),
};

/**
 * Asks for all that a panel is made of at once, and puts it together in order: the rules are there before the first
 * value. It can do without the cloud's part of the thing model, but not without its device.
 */
export const openPanel: StartStep = {
  firstScreen: 'needs',
  async run() {
    const { cid } = appStore.getState().app.extendParam;
    const { completeModel } = panelStore.dispatch.panel;
    const [{ multiLanguageContent, pageTemplateContent, modelJsonContent }, device] = await Promise.all([
      panelApi.getConfiguration(cid),
      panelApi.getDevice(),
      withTimeLimit(patience, completeModel()).catch(() => undefined),
    ]);
    // The user can try again, which an empty page would not offer.
    if (!pageTemplateContent) throw new Error('The cloud sent no pages');
    takeCloudTexts(multiLanguageContent);
    panelStore.dispatch.panel.update({
      template: pageTemplateContent,
      thingModel: joined(modelJsonContent, thingModel()),
    });
    takeDevice(device);
  },
};

export function readPageAhead(choice: PageChoice) {
  const page = pageOf(template(), choice);
  return valuesStore.dispatch.values.readAhead(firstReads(page?.main?.children));
}

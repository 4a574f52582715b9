import { appStore } from '../../core/shell/deviceApp';
import type { StartStep } from '../../core/shell/start';
import { model, storeOf } from '../../core/shell/store';
import { addCloudTexts } from '../../core/shell/texts';
import { type DeviceDetail, type PageTemplate, panelApi, type ThingModel } from './panelApi';

interface Panel {
  template: PageTemplate;
  thingModel: ThingModel;
  device?: DeviceDetail;
  permissions?: object;
}

const nothing: ThingModel = { properties: [], services: [], events: [] };

/** What a product's panel is made of, and the device that it controls. */
export const panel = model({
  state: { template: { pages: [] }, thingModel: nothing } as Panel,
  effects: ({ getState, update }) => ({
    /** The product's texts, pages and the part of its thing model that belongs to them. */
    async readConfiguration() {
      const { cid } = appStore.getState().app.extendParam;
      const { multiLanguageContent, pageTemplateContent, modelJsonContent } =
        await panelApi.getConfiguration(cid);
      addCloudTexts(multiLanguageContent);
      update({ template: pageTemplateContent, thingModel: modelJsonContent });
    },
    async readDevice() {
      update({ device: await panelApi.getDevice() });
    },
    async readPermissions() {
      update({ permissions: await panelApi.getPermissions() });
    },
    async readThingModel() {
      const { properties, services, events } = await panelApi.getThingModel();
      const { thingModel } = getState();
      update({
        thingModel: {
          properties: [...thingModel.properties, ...properties],
          services: [...thingModel.services, ...services],
          events: [...thingModel.events, ...events],
        },
      });
    },
  }),
});

export const panelStore = storeOf<{ panel: typeof panel }>();

const { dispatch } = panelStore;

/** A panel without its template has nothing to show. */
export const readConfiguration: StartStep = {
  firstScreen: 'needs',
  run: () => dispatch.panel.readConfiguration(),
};
export const readPermissions: StartStep = { beside: true, run: () => dispatch.panel.readPermissions() };
/** Neither waits for the other's answer. A panel can do without its thing model, but not without its device. */
export const readDeviceAndModel: StartStep = {
  firstScreen: 'needs',
  run: () =>
    Promise.all([dispatch.panel.readDevice(), dispatch.panel.readThingModel().catch(() => undefined)]),
};

import { defineModule } from '../../src/core/shell/module';
import { panel } from '../../src/modules/panel/record';
import { PlainRows } from './rows';

/** A panel that starts as any other, and then shows no more than rows. */
defineModule({
  ...panel,
  entries: { panelRows: 'TemplatePage' },
  routes: { ...panel.routes, TemplatePage: { component: PlainRows } },
});

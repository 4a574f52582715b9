import { defineModule } from '../../src/core/shell/module';
import { panel } from '../../src/modules/panel/record';

/** A panel of 60 widgets, as the stand-in's sampler has them. */
defineModule({ ...panel, entries: { panelWidgets: 'TemplatePage' } });

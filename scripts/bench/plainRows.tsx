import { defineModule } from '../../src/core/shell/module';
import { about } from '../../src/modules/about/record';
import { PlainRows } from './rows';

defineModule({
  ...about,
  entries: { plainRows: 'Rows' },
  routes: { Rows: { component: PlainRows } },
  start: [],
});

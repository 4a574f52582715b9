import { defineModule } from '../../core/shell/module';
import { panel } from './record';

defineModule(panel);

import { defineModule } from '../../core/shell/module';
import { homes } from './record';

defineModule(homes);

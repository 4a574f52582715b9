import { defineModule } from '../../core/shell/module';
import { group } from './record';

defineModule(group);

import { defineModule } from '../../core/shell/module';
import { glintra } from './record';

defineModule(glintra);

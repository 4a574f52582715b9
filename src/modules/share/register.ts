import { defineModule } from '../../core/shell/module';
import { share } from './record';

defineModule(share);

import { defineModule } from '../../core/shell/module';
import { protect } from './record';

defineModule(protect);

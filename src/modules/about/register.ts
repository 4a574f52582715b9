import { defineModule } from '../../core/shell/module';
import { about } from './record';

defineModule(about);

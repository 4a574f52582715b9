import { defineModule } from '../../core/shell/module';
import { orders } from './record';

defineModule(orders);

import { tryFailures } from './failures';

tryFailures('orders');

import { tryFailures } from './failures';

tryFailures('glintra');

import { tryFailures } from './failures';

tryFailures('panel');

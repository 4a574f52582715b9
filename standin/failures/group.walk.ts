import { tryFailures } from './failures';

tryFailures('group');

import { tryFailures } from './failures';

tryFailures('share');

import { tryFailures } from './failures';

tryFailures('protect');

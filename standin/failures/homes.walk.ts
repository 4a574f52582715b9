import { tryFailures } from './failures';

tryFailures('homes');

import { tryFailures } from './failures';

tryFailures('about');

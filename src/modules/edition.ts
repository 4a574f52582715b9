import settings from 'build-settings';
import type { Brand } from '../core/shell/record';

const { mainland, brand }: { mainland: boolean; brand?: Brand } = settings;

/** What the modules of this build are for, as far as they exist in several editions. */
export const edition = { mainland, brand };

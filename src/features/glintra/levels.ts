import { capitalize } from '../../core/language/names';

/** Levels bear the names that the cloud gives them, on badges and behind the name of the service. */
export const levelName = capitalize;

export const planName = (level = '') => `Glintra ${levelName(level)}`.trimEnd();

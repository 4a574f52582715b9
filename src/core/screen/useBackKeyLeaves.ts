import { useBackKey } from './useBackKey';
import { useGoBack } from './useGoBack';

/**
 * For a module that has something to do before it is left: on its first screen the phone's back key goes the way of the
 * arrow, instead of just closing the container.
 */
export const useBackKeyLeaves = () => useBackKey(true, useGoBack());

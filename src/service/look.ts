/*
 * Hands out the look from the shell's record, fetched anew at each call.
 */
import { record, type ServiceRecord } from '../core/shell/record';

export const serviceLook = () => record<ServiceRecord>().look;

/*
 * Maps causes to the advice shown for them. The table is partial: storage and storageOff have no
 * entry, so looking them up gives undefined and callers have to allow for it.
 */
import type { PlainText } from '../../../service/texts';
import type { Cause } from './causes';

interface Advice {
  title?: PlainText;
  text: PlainText;
  /**
   * Present only for offline and network, each with four steps in the order in which they are
   * listed.
   */
  steps?: PlainText[];
  /** The host's page where the cloud may be allowed to read recordings. */
  opensCloudSwitch?: boolean;
}

/** What helps where an inspection could not see everything. */
export const adviceFor: Partial<Record<Cause, Advice>> = {
  unauthorized: { title: 'inspection.detail.report.premission', text: 'inspection.solution.premission' },
  undecoded: {
    title: 'inspection.detail.report.secret',
    text: 'inspection.solution.secret',
    opensCloudSwitch: true,
  },
  privacy: { title: 'inspection.detail.report.privacy', text: 'inspection.solution.privacy' },
  offline: {
    title: 'inspection.detail.report.device',
    text: 'inspection.solution.device',
    steps: [
      'inspection.solution.device1',
      'inspection.solution.device2',
      'inspection.solution.device3',
      'inspection.solution.device4',
    ],
  },
  network: {
    title: 'service.abormal.networkStatus',
    text: 'inspection.solution.network',
    steps: [
      'inspection.solution.network1',
      'inspection.solution.network2',
      'inspection.solution.network3',
      'inspection.solution.network4',
    ],
  },
};

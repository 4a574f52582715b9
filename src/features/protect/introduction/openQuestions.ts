import { sendScreenView } from '../../../core/reports/analytics';
import { openPlansPage } from '../../plans/openPlansPage';

/** Everything that people ask about protection, on a page of the cloud's. */
export function openQuestions() {
  sendScreenView({ v_screen_name: 'vFAQ' });
  return openPlansPage('faq');
}

import { record } from '../../core/shell/record';
import { serviceConfig } from '../../core/shell/serviceConfig';
import { pageQuery } from '../../service/pageQuery';
import { openCloudPage } from '../payment/openCloudPage';

/** Opens one of the cloud's pages about plans in the user's language. */
export function openPlansPage(page: 'switchDetail' | 'faq', values: object = {}) {
  const lan = record().texts.codeOf(serviceConfig.language);
  return openCloudPage(`quvoProtect/${page}?${pageQuery({ ...values, lan })}`);
}

/*
 * Answers the call for web pages with three fixed addresses, told apart by type, without reading
 * parameters or state.
 */
import type { CloudCalls } from './cloud';

const page = (name: string) => `https://pages.standin.test/${name}`;

export const commonCalls: CloudCalls = {
  'common.service.GetH5Pages': () => ({
    pages: [
      { type: 'openSourceLicense', url: page('licences') },
      { type: 'privacyPolicy', url: page('privacy') },
      { type: 'userRegisterProtocol', url: page('agreement') },
    ],
  }),
};

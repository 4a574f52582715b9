import { createStandin } from '../../../standin/testing';
import { readServiceAccount } from '../../core/shell/serviceConfig';
import { paymentApi } from './paymentApi';

test.each([
  ['glintra', '3.11.0', undefined],
  ['orders', '3.11.0', undefined],
  ['protect', '838241', 'quvo-protect-tq'],
])('payments in %s speak version %s of the cloud, under the name %s', async (module, version, name) => {
  createStandin().load(module);
  await readServiceAccount();
  const fetch = jest.spyOn(globalThis, 'fetch');
  await paymentApi.getPayTypeList();

  const headers = fetch.mock.calls[0][1]?.headers as Record<string, string>;
  expect(headers['x-daz-apiver']).toBe(version);
  expect(JSON.parse(atob(headers['x-daz-client-ua'])).tqName).toBe(name);
});

import { awaitResult, type PaymentResult, type PaymentStatus } from './paymentResult';

const open: PaymentStatus = { checkStatus: 0, shipStatus: 0 };
const confirmed: PaymentStatus = { checkStatus: '1', shipStatus: '0' };
const delivered: PaymentStatus = { checkStatus: 1, shipStatus: '1' };
const fails = undefined;

/** The last answer repeats until the tries are used up. */
test.each<[PaymentResult, number, string, (PaymentStatus | undefined)[]]>([
  ['paid', 1, 'delivered at once', [delivered]],
  ['paid', 3, 'delivered after a lost answer', [open, fails, delivered]],
  ['delivering', 4, 'confirmed but never delivered', [open, confirmed]],
  ['delivering', 4, 'confirmed before the cloud fell silent', [confirmed, fails]],
  ['unpaid', 4, 'left open', [open]],
  ['unpaid', 4, 'left open after a lost answer', [fails, open]],
  ['unknown', 4, 'open, and then silence', [open, open, open, fails]],
  ['unknown', 4, 'silence', [fails]],
])('%s after %d tries: %s', async (expected, asked, _, answers) => {
  const left = [...answers];
  const ask = jest.fn(async () => {
    const answer = left.length > 1 ? left.shift() : left[0];
    if (!answer) throw new Error('offline');
    return answer;
  });
  const result = awaitResult(ask, 4);
  await jest.runAllTimersAsync();

  expect(await result).toBe(expected);
  expect(ask).toHaveBeenCalledTimes(asked);
});

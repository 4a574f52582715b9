import { screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, wait } from '../../../../standin/testing';

test.each([
  [
    'vipStrategy',
    7001,
    /quvoProtectBuy\/payCenter\/index.html\?orderNo=order-of-7001&chargeType=vipStrategy&strategyType=new&strategyId=7001&deviceId=cam-1&.*&lan=en_US&toH5type=change&moduleKey=quvo-protect-tq&canSendObj=1&$/,
  ],
  [
    'glintraStrategy',
    8001,
    /oversea-payment\/payCenter\/index.html\?orderNo=order-of-8001&chargeType=glintraStrategy&strategyType=new&strategyId=8001&enter_from=&lan=en-GB&toH5type=change&canSendObj=1&$/,
  ],
])(
  'a subscription to %s gets another card at its payment centre',
  async (chargeType, strategyId, address) => {
    const world = createStandin();
    await world.render('QuvoProtectRenewInfo', {
      ...{ chargeType, strategyId },
      ...{ deviceId: 'cam-1', channelId: '0' },
    });

    expect(await screen.findByText('**** **** **** **** 4242')).toBeVisible();
    // The number of the renewal is nobody's business.
    expect(screen.getByText(`order-of-${strategyId}`)).toBeVisible();
    await press('Change My Card');
    await waitFor(() => expect(world.pages).toHaveLength(1));

    expect(world.pages[0].url).toMatch(address);
  },
);

test('a slow old answer does not take the place of the new card, and an old subscription can get another', async () => {
  const path = 'strategy.order.GetPayInfoByStrategyId';
  const data = { payType: 'Card', serviceTime: 31 * 86_400, orderNo: 'order-6_2' };
  const world = createStandin();
  await world.render('QuvoProtectRenewInfo', { strategyId: 7001 });
  await screen.findByText(/4242/);
  world.cloud.next(path, { code: 10000, data: { ...data, payWay: '4242' }, delay: 300 });
  world.cloud.next(path, { code: 10000, data: { ...data, payWay: '1881' } });
  world.comeBack();
  await wait(50);
  world.comeBack();
  await screen.findByText(/1881/);
  await wait(400);
  expect(screen.getByText(/1881/)).toBeVisible();

  // The bank knows this one by its first interface.
  await press('Change My Card');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  expect(world.pages[0].url).toContain('&strategyType=old&');
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../standin/testing';
import { readServiceAccount } from '../../core/shell/serviceConfig';
import { makeOrder } from '../payment/makeOrder';
import { payPlan, planOrderOf } from './payPlan';

const offer = {
  ...{ id: 'plus-4-year', level: 'Plus', cameras: 4, serviceTime: 372 * 86_400 },
  ...{ renews: true, symbol: '$', price: 99.99 },
};
const device = { deviceId: 'cam-9', channelId: '0' };

async function buy(payAppId: string) {
  jest.useRealTimers();
  const world = createStandin();
  world.load('protect');
  await readServiceAccount();
  const orderNo = await makeOrder({ payAppId, goods: [{ goodsId: offer.id, num: 1 }], device });
  const at = await payPlan(
    planOrderOf({ orderNo, payAppId, offer, camera: device, screenName: 'vPackageGoods' }),
  );
  return { world, at, orderNo };
}

test('a plan is ordered and paid in the name of the protection module', async () => {
  const { world, at, orderNo } = await buy('1');

  expect(at).toBe('page');
  expect(JSON.parse(world.storage.get('vipStrategy:OrderCache')!)).toMatchObject({ orderNo });
  const { returnUrl, cancelUrl, itemName } = world.cloud.state.payments.begun.P1;
  expect(itemName).toBe('Quvo Protect');
  expect(decodeURI(cancelUrl)).toContain('&moduleName=QuvoProtectOrderList&');
  expect(decodeURI(returnUrl)).toBe(
    `quvolife://tq/vas/jump?moduleKey=quvo-protect-tq&moduleName=QuvoProtectPayResult&extendParam={"chargeType":"vipStrategy","lan":"en-GB","payAppId":"1","isRenew":1,"deviceId":"cam-9","channelId":"0","productId":"","payOrderNo":"${orderNo}","isUpgrade":false,"isFree":false,"freeStrategy":{},"enter_from":""}`,
  );
});

test('the payment centre of plans is told the whole order', async () => {
  const { world, orderNo } = await buy('2');

  expect(world.pages[0].url).toBe(
    `https://pages.standin.test/webFront/Base_vividazadevevar/quvoProtectBuy/payCenter/index.html?orderNo=${orderNo}&payAppId=2&deviceId=cam-9&channelId=0&productId=&level=Plus&isRenew=1&isFree=false&isUpgrade=false&freeStrategy={}&plan_amount=99.99&plan_amount_currency_type=$&plan_select=plus-4-year&screen_name=vPackageGoods&deviceList=&enter_from=&lan=en_US&moduleKey=quvo-protect-tq&canSendObj=1&`,
  );
});

test('nothing is ordered that cannot be paid here', async () => {
  await expect(buy('3')).rejects.toEqual({ code: 'notSupportPayType' });
});

test.each([
  ['Plus', 'order-1', 'protect'],
  ['Glintra Plus', 'order-2', 'glintra'],
])(
  'who pays for %s among the orders of protection reads that it is bought where it is sold',
  async (name, orderNo, module) => {
    const world = createStandin();
    await world.render('QuvoProtectOrderDetail', { orderNo, openPay: '1' });
    await press(/^I have read/);
    fireEvent.press(screen.getByLabelText('Credit & Debit Card'));
    await waitFor(() => expect(world.pages).toMatchObject([{ facts: { For: name } }]));
    world.close(world.containers[0].id);
    world.pages[0].answers.Pay();

    expect(await screen.findByText('Purchase Successfully', {}, { timeout: 60_000 })).toBeVisible();
    expect(world.containers).toMatchObject([{ module }]);
  },
);

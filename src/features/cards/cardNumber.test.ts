/*
 * Checks what is read from a number: its grouping, brand, code length, and whether it is right,
 * wrong or still unfinished.
 */
import { readCardNumber } from './cardNumber';

const right = { isRight: true, isWrong: false };
const wrong = { isRight: false, isWrong: true };
/**
 * Neither flag is set while more digits may follow. The UnionPay number ending in 6 fails the
 * checksum at 16 digits, but that brand may have 19, so it isn't wrong yet.
 */
const unfinished = { isRight: false, isWrong: false };

test.each([
  ['4111111111111111', '4111 1111 1111 1111', 'Visa', right],
  ['5555 5555-5555 4444', '5555 5555 5555 4444', 'Master', right],
  ['378282246310005', '3782 822463 10005', 'Amex', { ...right, codeLength: 4 }],
  ['6200000000000005', '6200 0000 0000 0005', 'Unionpay', right],
  ['6205500000000000004', '6205 5000 0000 0000 004', 'Unionpay', right],
  ['6011111111111117', '6011 1111 1111 1117', 'Discover', right],
  ['3566002020360505', '3566 0020 2036 0505', 'JCB', right],
  ['3056930009020004', '3056 9300 0902 0004', 'DinersClub', right],
  ['36227206271667', '3622 720627 1667', 'DinersClub', right],
  ['2223003122003222', '2223 0031 2200 3222', undefined, right],
  ['٤١١١۱۱۱۱11111111', '4111 1111 1111 1111', 'Visa', right],
  ['4111111111111111 12/27', '4111 1111 1111 1111', 'Visa', right],
  ['4111111111111112', '4111 1111 1111 1112', undefined, wrong],
  ['411111111111', '4111 1111 1111', 'Visa', unfinished],
  ['6200000000000006', '6200 0000 0000 0006', 'Unionpay', unfinished],
  ['3', '3', undefined, unfinished],
  [' a', '', undefined, unfinished],
])('%s is read as %s of %s', (typed, text, brand, told) => {
  // The code length of 3 comes before `told`, so the Amex row can replace it with 4.
  expect(readCardNumber(typed)).toMatchObject({ text, brand, codeLength: 3, ...told });
});

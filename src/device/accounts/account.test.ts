import { type AccountType, cleanAccount, looksLikeAccount, maskedText } from './account';

test.each<[string, AccountType, string, string]>([
  ['a plus sign before a number', 'phone', '+84 912', '84 912'],
  ['keycaps, whole', 'phone', '1️⃣2#️⃣3', '23'],
  ['emoji, flags and symbols', 'email', 'anna😀🇻🇳©→☎⭐@a.com', 'anna@a.com'],
  ['signs that no number holds', 'phone', `'"\\&={}+?%1`, '1'],
  ['signs that no address holds', 'email', `"\\&={}?%o'neil+home@a.com`, "o'neil+home@a.com"],
  ['blanks at the ends only', 'email', '  a b ', 'a b'],
])('typing drops %s', (_, type, typed, account) => {
  expect(cleanAccount(type, typed)).toBe(account);
});

test('a number typed in Arabic or Persian digits is the number that the cloud knows', () => {
  expect(cleanAccount('phone', '٠٥٩۰۵۹')).toBe('059059');
});

test.each<[AccountType, string, boolean]>([
  ['phone', '0912345678', true],
  ['phone', '09 12', false],
  ['phone', '٠٩١٢', false],
  ['email', 'anna.b-c@mail.example.com', true],
  ['email', 'to anna@example.com', true],
  ['email', 'anna@example.c', false],
  ['email', 'anna@example', false],
  ['email', '0912345678', false],
  ['email', `anna@example.${'m'.repeat(20)}`, true],
])('as %s, %s passes: %s', (type, account, passes) => {
  expect(looksLikeAccount(type, account)).toBe(passes);
});

test.each<[AccountType, string, string]>([
  ['phone', '0912345678', '+855 091****678'],
  ['phone', '0912345', '+855 0912345'],
  ['email', 'abcde@standin.test', 'abc****@standin.test'],
  ['email', 'abcd@standin.test', 'a****@standin.test'],
])('as %s, %s is shown to bystanders as %s', (accountType, account, shown) => {
  expect(maskedText({ accountType, account, areaCode: '855' })).toBe(shown);
});

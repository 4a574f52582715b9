import { type AccountType, looksLikeAccount, maskedText, readAccount } from './account';

test.each<[string, AccountType, string, string]>([
  ['a plus sign that no area follows', 'phone', '+0912345678', '0912345678'],
  ['the code of an area', 'phone', '+84 912 345 678', '912345678'],
  ['what an iPhone copies with a number', 'phone', '\u202A+966 50\u00A0123\u20114567\u202C', '501234567'],
  ['what an Arabic phone writes before a plus sign', 'phone', '\u061C+966 50 123 4567', '501234567'],
  ['what stands between digits', 'phone', "(091) 234-56.7'8", '0912345678'],
  ['keycaps, whole', 'phone', '1️⃣2#️⃣3', '23'],
  ['a drawn telephone', 'phone', '☎️ 091 234', '091234'],
  ['emoji, flags and symbols', 'email', 'anna😀🇻🇳©→☎⭐@a.com', 'anna@a.com'],
  ['signs that no account holds', 'email', `"\\&={}?%o'neil+home@a.com`, "o'neil+home@a.com"],
  ['blanks and marks at the ends', 'email', ' \u2068 a b\u2069 ', 'a b'],
  ['nothing of an address', 'phone', 'anna.b-c+home@a.com', 'anna.b-c+home@a.com'],
  ['nothing of the code of another country', 'phone', '+1 415 555', '+1415555'],
])('typing and pasting drops %s', (_, type, typed, account) => {
  expect(readAccount(type, typed).account).toBe(account);
});

test('a number typed in Arabic or Persian digits is the number that the cloud knows', () => {
  expect(readAccount('phone', '٠٥٩۰۵۹').account).toBe('059059');
});

test.each<[AccountType, string, boolean]>([
  ['phone', '0912345678', true],
  ['phone', '09 12', false],
  ['phone', '٠٩١٢', false],
  ['phone', '+1415555', false],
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

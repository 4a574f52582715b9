/*
 * Checks the form that numberForm gives in eight languages for the same nine numbers, each row
 * joined into one line.
 */
import { numberForm } from './numberForms';

/**
 * 12 ends in 2 but takes no few in Polish or Russian, while 22 does; 21 is one in Russian alone.
 */
const numbers = [0, 1, 2, 5, 12, 21, 22, 31, 100];

test.each([
  ['ar', 'other one two few many many many many other'],
  ['cs', 'other one few other other other other other other'],
  ['de', 'other one other other other other other other other'],
  ['fr', 'one one other other other other other other other'],
  ['ja', 'other other other other other other other other other'],
  ['pl', 'other one few other other other few other other'],
  ['ro', 'few one few few few other other other other'],
  ['ru', 'other one few other other one few one other'],
])('%s has its own forms for 0, 1, 2, 5, 12, 21, 22, 31 and 100', (language, forms) => {
  expect(numbers.map((number) => numberForm(language, number)).join(' ')).toBe(forms);
});

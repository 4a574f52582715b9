/*
 * Checks that four ways of naming a plan's length agree on its unit. 372 is also 12 times 31, yet
 * has to come out as a year, while 365 fits neither unit and stays in days.
 */
import { createStandin } from '../../standin/testing';
import { cycleText, lengthText, planNameOf, priceUnitOf } from './planLengths';

test.each([
  [1, '1 Day Plan', '1 Day', 'Day', 'Day'],
  [30, '30 Days Plan', '30 Days', '30 Days', '30 Days'],
  [31, 'Monthly Plan', '1 Month', 'Month', 'mo'],
  [93, 'Monthly Plan *3', '3 Months', '3 Months', '3 mo'],
  [365, '365 Days Plan', '365 Days', '365 Days', '365 Days'],
  [372, 'Yearly Plan', '1 Year', 'Year', 'yr'],
  [744, 'Yearly Plan *2', '2 Years', '2 Years', '2 yr'],
])('%d days have one name everywhere', (days, name, length, cycle, unit) => {
  // The texts are looked up only after a module has been loaded.
  createStandin().load('protect');

  const named = [planNameOf, lengthText, cycleText, priceUnitOf].map((nameOf) => nameOf(days * 86_400));
  expect(named).toEqual([name, length, cycle, unit]);
});

import { screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { takeAction } from '../../../standin/testing';
import { Wheels } from '../../core/ui/Wheels';
import { dateColumns, regionColumns } from './wheelColumns';

const dates = dateColumns(['Year', 'Month', 'Day'], 2020, 2030);
const places = regionColumns(
  ['Country', 'City'],
  [
    { value: 'it', label: 'Italy', children: [{ value: 'rome', label: 'Rome' }] },
    { value: 'jp', label: 'Japan', children: [{ value: 'kyoto', label: 'Kyoto' }] },
    { value: 'va', label: 'Vatican City' },
  ],
);

const days = (values: number[]) => (onChange: () => void) => (
  <Wheels columns={dates} values={values} onChange={onChange} />
);
const cities = (values: string[]) => (onChange: () => void) => (
  <Wheels columns={places} values={values} onChange={onChange} />
);

test.each([
  ['Month', 'the last day of a shorter month', days([2024, 1, 31]), [2024, 2, 29]],
  ['Year', 'a day that this year has', days([2024, 2, 29]), [2025, 2, 28]],
  ['Country', 'the first city of another country', cities(['it', 'rome']), ['jp', 'kyoto']],
  ['Country', 'a country without cities', cities(['jp', 'kyoto']), ['va']],
])('a turn of %s leads to %s', async (wheel, _, draw, expected) => {
  const onChange = jest.fn();
  await drawIn('about', () => draw(onChange));
  takeAction(screen.getByLabelText(wheel), 'increment');

  expect(onChange).toHaveBeenCalledWith(expected);
});

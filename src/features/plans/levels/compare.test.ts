import { createStandin } from '../../../../standin/testing';
import { product } from '../product';
import { compare } from './compare';

const right = (rightsType: string, more = {}) => ({ rightsType, rightsName: rightsType, ...more });

test('the levels stand from the largest to the smallest, and having no plan last', () => {
  createStandin().load('protect');
  const told = [
    { level: 'Starter', weight: 40, attrList: [right('gift')] },
    { level: 'Entry', weight: '9', attrList: [right('storageStrategy', { recordSaveDays: 1 })] },
    { level: 'Platinum', attrList: [right('storageStrategy')] },
    {
      level: 'Plus',
      weight: 30,
      attrList: [right('storageStrategy', { recordSaveDays: '30' }), right('localRecordDownload')],
    },
  ];
  const { levels, rows } = compare(told, product().comparison);

  expect(levels).toEqual(['Plus', 'Entry', 'Platinum']);
  expect(rows.map(({ right, isExtra, cells }) => [right.rightsName, isExtra, ...cells])).toEqual([
    ['storageStrategy', false, '30 Days', '1 Day', true, false],
    ['localRecordDownload', true, true, false, false, false],
    ['Device Share', false, false, false, false, '6 users'],
  ]);
});

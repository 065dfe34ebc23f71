/*
 * Checks the display filters with one table: a row names a filter, its arguments and the expected
 * result, and a single test body runs them. The small builders above the table write the expected
 * markup, and the shared records serve several rows.
 */
import { expect, it } from 'vitest';
import { displayFilters } from './displayFilters';

/**
 * The warning mark is passed as part of `unit`, because `bitsize` puts it inside the inner span.
 */
const rate = (value: string, unit: string) =>
  `<span class="tvx-bit-value">${value} <span class="tvx-unit">${unit}</span></span>`;
const marked = (text: string) => `<span class="tvx-highlighted-text">${text}</span>`;
/**
 * One `order` is a text, so the sorting row covers numbers and numeric texts together.
 */
const [first, second, third] = [{ order: 1 }, { order: '2' }, { order: 3 }];
const [on, off] = [{ isOnline: true }, { isOnline: false }];
/**
 * Has members of both kinds, so it must appear in mode 1 and in mode 2.
 */
const mixed = { isGroup: true, onlineCount: 1, offlineCount: 2 };

// The two size filters end differently: 1e18 bits need six divisions by 1000, one past the last
// rate, and give '-', while 1024 ** 6 bytes stay in the last unit as 1024.0 PB.
it.each<[name: keyof typeof displayFilters, given: unknown[], result: unknown]>([
  ['bitsize', [1500], rate('1.5', 'Kb/s')],
  ['bitsize', ['1500 or so'], rate('1.5', 'Kb/s')],
  ['bitsize', [2_500_000, 2, true], rate('2.50', 'Mb/s <b>!</b>')],
  ['bitsize', [0], '0 bits'],
  ['bitsize', ['abc'], '-'],
  ['bitsize', [null], '-'],
  ['bitsize', [1e18], '-'],
  ['bytesUnit', [1536], '1.5 kB'],
  ['bytesUnit', ['1048576', 0, true], '1 <span class="tvx-unit">MB</span>'],
  ['bytesUnit', [0], '0.0 b'],
  ['bytesUnit', [-2048], '-2.0 kB'],
  ['bytesUnit', [1024 ** 6], '1024.0 PB'],
  ['bytesUnit', ['12 kB'], '-'],
  ['bytesUnit', [''], '-'],
  ['beautifulVendor', ['NuVo Technologies'], 'Nuvo'],
  ['beautifulVendor', [''], null],
  ['capitalizeAndUnderscoreLess', ['wrong_credentials'], 'Wrong Credentials'],
  ['deviceStatus', [[on, off, mixed], 0], [on, off, mixed]],
  ['deviceStatus', [[on, off, mixed], 1], [on, mixed]],
  ['deviceStatus', [[on, off, mixed], 2], [off, mixed]],
  ['deviceStatus', [[on, off, mixed], 3], []],
  ['highlight', ['a.b', '.'], `a${marked('.')}b`],
  ['highlight', ['<b>Hall</b> hub', 'H'], `${marked('H')}all ${marked('h')}ub`],
  ['highlight', ['<img src=x> hub', 'hub'], `&lt;img src=x&gt; ${marked('hub')}`],
  ['highlight', ['<b>a.b', ''], '&lt;b&gt;a.b'],
  ['highlight', [5, '5'], ''],
  [
    'orderObjectBy',
    [{ 7: third, 8: {}, 9: first, 10: second }, 'order'],
    [first, second, third, {}],
  ],
  ['orderObjectBy', ['text', 'order'], 'text'],
  ['property', [[{ a: { id: 5 } }, { a: null }, {}], 'a.id', '5'], [{ a: { id: 5 } }]],
  ['property', [{ x: { id: 5 }, y: {} }, 'id', undefined], []],
  ['isNotEmptyObject', [{}], false],
  ['removeNotNumericCharacters', ['+49 (30) 12'], '493012'],
  ['reverse', [[1, 2]], [2, 1]],
  ['secondsToDateTime', [60], new Date('1970-01-01T00:01Z')],
  ['split', ['a;b', ';'], ['a', 'b']],
  ['splitIp', ['10.0.0.7'], ['10', '0', '0', '7']],
  ['startFrom', [[1, 2, 3], 1], [2, 3]],
  ['textAfterLastSlash', ['a/b/c'], 'c'],
  ['textBeforeLastSlash', ['a/b/c'], 'a/b'],
  ['toMbs', [2_500_000], '2.50'],
  ['truncateAtLast', ['hub.local', '-'], 'hub.local'],
  ['twoDigits', [7], '07'],
  ['underscoreless', ['a_b_c'], 'a b c'],
  ['vendor', [{ user_vendor: 'Own', vendor: 'Found' }], 'Own'],
])('%s of %j', (name, given, result) => {
  // The filters take different parameters, so the cast gives them one signature that accepts the
  // spread row.
  const filter = displayFilters[name] as (...given: unknown[]) => unknown;
  expect(filter(...given)).toEqual(result);
});

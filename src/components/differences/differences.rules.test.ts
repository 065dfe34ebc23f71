/*
 * Follows two texts through comparison and pairing to drawn cells, and checks how unusual
 * characters are shown. Rows become short strings first: " = " joins an unchanged pair, " | " a
 * changed one, and a side without a line stays empty.
 */
import { describe, expect, it } from 'vitest';
import { type DiffRow, differences } from './differences';
import { drawnRows } from './drawnRows';
import { visibleText } from './visibleText';

/** "15 vlan 40 | 15 vlan 41" for what stands beside each other. */
const asText = (row: DiffRow): string =>
  row.heading === undefined
    ? [row.before, row.after]
        .map((line) => (line ? `${line.number} ${line.text}` : ''))
        .join(row.isChanged ? ' | ' : ' = ')
    : `Line ${row.heading}`;
/**
 * A comparison that was given up stays undefined, unlike the empty list for equal texts.
 */
const compare = (before: string, after: string) => differences(before, after)?.map(asText);

const lines = (count: number) => Array.from({ length: count }, (_, index) => `line ${index + 1}`);

describe('two texts', () => {
  it('put a changed line beside the one that it became', () => {
    const before = ['interface 12', ' vlan access 10', 'ip route 10.0.4.1'];
    // "vlan access 10" shares two words with the native line: 2 * 2 / (3 + 4) = 0.57, enough for a
    // pair. With the allowed line it shares one, 0.29, too few.
    const after = ['interface 12', ' vlan trunk native 10', ' vlan trunk allowed 40', 'ntp on'];
    expect(compare(before.join('\n'), after.join('\n'))).toEqual([
      '1 interface 12 = 1 interface 12',
      '2  vlan access 10 | 2  vlan trunk native 10',
      '3 ip route 10.0.4.1 | ',
      ' | 3  vlan trunk allowed 40',
      ' | 4 ntp on',
    ]);
  });

  it('show whole while they are short, and then three lines around each change', () => {
    // 248 lines of two characters are 496. With "b on" that makes 500, the longest text shown
    // whole; "b off" makes 501.
    const start = 'a\n'.repeat(248);
    expect(compare(`${start}b on`, `${start}c on`)).toHaveLength(249);
    expect(compare(`${start}b off`, `${start}c off`)).toEqual([
      'Line 246',
      '246 a = 246 a',
      '247 a = 247 a',
      '248 a = 248 a',
      '249 b off | 249 c off',
    ]);
  });

  it('are the same when only their line ends differ', () => {
    // The carriage returns are removed before comparing, so no change and no row is left.
    expect(compare(lines(300).join('\r\n'), lines(300).join('\n'))).toEqual([]);
  });

  it('stand in one column with the old line above the new one', () => {
    // The old "same" ends its text without a line break, the new one has a break, so it counts as
    // changed and is drawn twice.
    const rows = differences('vlan 1 a\nsame', 'vlan 1 b\nsame\nnew') ?? [];
    const drawn = drawnRows(rows, true).map(({ cells }) =>
      cells?.map(({ kind, line }) => `${kind} ${line?.text}`).join(),
    );
    expect(drawn).toEqual(['gone vlan 1 a', 'new vlan 1 b', 'gone same', 'new same', 'new new']);
  });
});

// Control signs and the one that reverses the reading direction become escapes, a tab becomes an
// arrow with spaces, and tags and other scripts stay as they are.
it.each([
  ['banner \u0003', 'banner \\x03'],
  ['\u001b[31mred', '\\x1b[31mred'],
  ['admin\u202egpj', 'admin\\u202egpj'],
  ['\tname', '→   name'],
  ['<b>Zürich</b> 東京', '<b>Zürich</b> 東京'],
])('%j shows as %s', (text, shown) => {
  expect(visibleText(text)).toBe(shown);
});

/*
 * Sends odd rows through `readTable` and `toCsv` together, so that the choice of columns, their
 * order and the guarding of texts are compared in one file.
 */
import { expect, it } from 'vitest';
import type { Column } from './column';
import { toCsv } from './csv';
import { readTable } from './exportTable';

interface Row {
  name: string;
  signal: string;
}
/**
 * Name is listed second but pinned left, so it comes first. The file takes the value, so "Weak"
 * must not turn up.
 */
const columns: Column<Row>[] = [
  { id: 'signal', title: 'Signal', value: ({ signal }) => signal, text: () => 'Weak' },
  { id: 'name', title: 'Updated', label: 'Name', value: ({ name }) => name, pinned: 'left' },
  { id: 'buttons', title: 'Actions' },
  { id: 'secret', title: 'Secret', value: () => 'x', export: false },
];

it('holds the values of the rows, and nothing that a spreadsheet would run', () => {
  const rows = [
    { name: '=HYPERLINK("http://evil.test")', signal: '-61 dBm' },
    { name: '@SUM(1)', signal: '–' },
    { name: 'Switch, "old"', signal: '12.5 %' },
    { name: '-1 Distributor groundfloor northwest staircase (old)', signal: '-3 dBm / m' },
    { name: 'a;=1+1\t+2;-3 dBm', signal: 'b\n@SUM(1);"=1' },
    { name: '-\n1+1', signal: '+3;*cmd()' },
    null as unknown as Row,
  ];
  // "-61 dBm" reads as a figure and stays; the bracket in "-1 Distributor … (old)" rules that out,
  // so it gets an apostrophe. The null row ends as two empty fields.
  expect(toCsv(readTable(columns, rows)).split('\r\n')).toEqual([
    'Name,Signal',
    '"\'=HYPERLINK(""http://evil.test"")",-61 dBm',
    "'@SUM(1),-",
    '"Switch, ""old""",12.5 %',
    "'-1 Distributor groundfloor northwest staircase (old),-3 dBm / m",
    `a;'=1+1\t+2;-3 dBm,"b\n'@SUM(1);'""=1"`,
    `"'-\n1+1",'+3;*cmd()`,
    ',',
  ]);
});

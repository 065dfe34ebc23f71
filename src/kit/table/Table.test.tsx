/*
 * Drives the whole table as a user would, through roles, labels and keys, and checks what is then
 * drawn. Columns, ports and the helpers for sorting and reading names come from the support
 * module, and cases add or replace columns where they need other values. The steps within a case
 * build on each other: a filter or an order set early still holds for the checks after it.
 */
import { act, render, screen, within } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import {
  columns,
  names,
  type Port,
  person,
  port,
  ports,
  sortBy,
} from '../../../tests/support/portTable';
import { useCellText } from './cellTexts';
import type { Column } from './column';
import { Table } from './Table';
import { TableFilterBar } from './TableFilterBar';
import { TableHandlersContext, TableStateContext } from './tableTools';

it('one odd record takes its own row alone, also in another order and through filters', async () => {
  // The odd record causes errors on purpose, so both outlets for them are silenced.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('reportError', vi.fn());
  const odd = { ...port(3, 10, 'Up'), name: null } as unknown as Port;
  // Here trim throws on the null name in all three columns. The line of the other record reads
  // Port 2, 100 Mb/s, Port 2, because value now gives the name everywhere while the speed column
  // still draws its own text.
  const trimmed = columns.map((column) => ({ ...column, value: ({ name }: Port) => name.trim() }));
  render(<Table aria-label="Ports" columns={trimmed} data={[odd, port(2, 100, 'Up')]} />);
  // The first two rows are no records; after them come the two lines that are compared below.
  const rows = () => screen.getAllByRole('row').slice(2);
  const texts = () => rows().map(({ textContent }) => textContent);
  expect(texts()).toEqual(["This row can't be shown", 'Port 2100 Mb/sPort 2']);
  // Once there is an order, the odd record moves from first to last, as it has no value to be
  // compared by.
  await sortBy('Port');
  expect(texts()).toEqual(['Port 2100 Mb/sPort 2', "This row can't be shown"]);
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), 'p');
  expect(texts()).toEqual(['Port 2100 Mb/sPort 2']);
  await person.click(screen.getByRole('button', { name: 'State: All' }));
  // The odd record adds no choice. The one radio is for Port 2, since the State column reads the
  // name here as well.
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  vi.unstubAllGlobals();
});

it('sorts upwards, downwards and no longer, with rows that have no value last', async () => {
  render(<Table aria-label="Ports" columns={columns} data={ports} />);
  await sortBy('Port');
  // The numbers inside the names count: letter by letter, Port 10 would come before Port 2.
  expect(names()).toEqual(['Port 2', 'Port 9', 'Port 10']);
  await sortBy('Speed');
  // Port 10 has 100 Mb/s and Port 2 has 1000. Port 9 has no speed, so it stays last both upwards
  // and downwards.
  expect(names()).toEqual(['Port 10', 'Port 2', 'Port 9']);
  await sortBy('Speed');
  expect(names()).toEqual(['Port 2', 'Port 10', 'Port 9']);
  await sortBy('Speed');
  // The third press brings back the order of the data, which shows that sorting by Speed had
  // replaced the order by Port and not been added to it.
  expect(names()).toEqual(['Port 10', 'Port 9', 'Port 2']);
});

it('offers each text of a list as a choice, and drops one that no row has', async () => {
  const listed = [
    { ...port(1, 10, 'Up'), networks: ['Guests', 'Phones'] },
    { ...port(2, 10, 'Up'), networks: ['Phones'] },
    port(3, 10, 'Up'),
  ];
  const networks: Column<Port>[] = [
    ...columns.slice(0, 1),
    { id: 'networks', title: 'Networks', value: (row) => row.networks, filter: 'choice' },
  ];
  // No row has Cameras. If this filter were kept, no row would be left; dropped, it lets all three
  // ports through.
  const gone = [{ id: 'networks', value: 'Cameras' }];
  render(<Table aria-label="Ports" columns={networks} data={listed} initialFilters={gone} />);
  expect(names()).toEqual(['Port 1', 'Port 2', 'Port 3']);
  screen.getByText('Guests, Phones');
  await person.click(screen.getByRole('button', { name: 'Networks: All' }));
  // Phones is in two lists but is offered once, and Port 3 without networks adds nothing, which
  // leaves Guests and Phones.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  await person.click(screen.getByLabelText('Phones'));
  expect(names()).toEqual(['Port 1', 'Port 2']);
});

it('ticks several choices or the exclusive one, by keyboard, also among thousands', async () => {
  const speeds = Array.from({ length: 5000 }, (_, at) => ({
    value: at + 1,
    label: `${at + 1} Mb/s`,
  }));
  const choices = [{ value: 0, label: 'Not set', isExclusive: true }, ...speeds];
  const [name, speed] = columns;
  const filtered = [name, { ...speed, filter: { choices, isMultiple: true } }] as Column<Port>[];
  // Undefined choices are still on their way. The saved filter on 1000 has to outlast this first
  // draw, or all three ports would be there after the rerender.
  const waiting = [name, { ...speed, filter: { choices: undefined } }] as Column<Port>[];
  const saved = [{ id: 'speed', value: [1000] }];
  const draw = (shown: Column<Port>[]) => (
    <Table aria-label="Ports" columns={shown} data={ports} initialFilters={saved} />
  );
  const { rerender } = render(draw(waiting));
  rerender(draw(filtered));
  expect(names()).toEqual(['Port 2']);

  await person.click(screen.getByTestId('select-button-speed'));
  // There are 5001 choices, and fewer than 50 of them may be in the document at once.
  expect(screen.getAllByRole('checkbox').length).toBeLessThan(50);
  // Home goes to the top of the list, the typed 100 finds 100 Mb/s and the space ticks it. The new
  // tick is put after the saved 1000, as the name of the button shows.
  await person.keyboard('{Home}100 ');
  screen.getByRole('button', { name: 'Speed: 1000 Mb/s, 100 Mb/s' });
  expect(names()).toEqual(['Port 10', 'Port 2']);
  // Home lands on Not set, the first choice and the exclusive one; ticking it takes both speeds
  // away.
  await person.keyboard('{Home} ');
  screen.getByRole('button', { name: 'Speed: Not set' });
});

it('leaves its filters to the bar outside, and its file to who makes another one', async () => {
  const getExportFileBlob = vi.fn();
  // The handlers context passes exportCSV to its children, so a button outside the table can ask
  // for the file.
  render(
    <TableHandlersContext>
      {({ exportCSV }) => (
        <TableStateContext>
          <TableFilterBar columns={columns} saveButton={<button type="button">Save</button>} />
          <button type="button" onClick={exportCSV}>
            Download
          </button>
          <Table
            aria-label="Ports"
            columns={columns}
            data={ports}
            exportFileName="ports"
            getExportFileBlob={getExportFileBlob}
          />
        </TableStateContext>
      )}
    </TableHandlersContext>,
  );
  // The bar shows its save button only while something is filtered; it comes with the typed 10 and
  // goes when that filter is removed.
  expect(screen.queryByText('Save')).toBeNull();
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), '10');
  await screen.findByText('Save');
  await person.click(screen.getByText('Download'));
  const [file] = getExportFileBlob.mock.lastCall ?? [];
  // The file has the one row that the filter leaves, with the speed as the text 100 and no unit.
  expect(file).toMatchObject({ data: [['Port 10', '100', 'Up']], fileName: 'ports' });

  await person.click(screen.getByRole('button', { name: 'No longer filter by Port' }));
  expect(screen.queryByText('Save')).toBeNull();
  expect(names()).toHaveLength(3);
});

it('leaves the focus with its row while others come, and at the title once the row has gone', async () => {
  const restarted: string[] = [];
  const restarting: Column<Port>[] = [
    ...columns,
    {
      id: 'restart',
      title: 'Restart',
      cell: ({ name }) => (
        <button type="button" onClick={() => restarted.push(name)}>
          Restart {name}
        </button>
      ),
    },
  ];
  const draw = (rows: Port[]) => <Table aria-label="Ports" columns={restarting} data={rows} />;
  const { rerender } = render(draw(ports));
  // Put in front of the ports, these thousand rows push Port 9 far out of view while it has the
  // focus.
  const others = Array.from({ length: 1000 }, (_, at) => port(100 + at, 10, 'Up'));
  // This click is the first restart. The Enter after the rerender has to reach the same row again,
  // which gives the second Port 9.
  await person.click(screen.getByText('Restart Port 9'));
  await person.keyboard('{Escape}');
  rerender(draw([...others, ...ports]));
  await person.keyboard('{Enter}');
  expect(restarted).toEqual(['Port 9', 'Port 9']);

  // With Control held, End goes to the last cell and Home to the first. The new rows stand in
  // front, so the first is Port 100, while the last row is still Port 2.
  await person.keyboard('{Control>}{End}{Home}{/Control}');
  expect(document.activeElement?.textContent).toBe('Port 100');
  await person.keyboard('{Control>}{End}{/Control}');
  expect(document.activeElement?.textContent).toBe('Restart Port 2');

  // The focused row is gone now. Enter must restart nothing, so the count stays at 2, and the
  // focus waits at the title of the same column.
  rerender(draw(others));
  await person.keyboard('{Enter}');
  expect(restarted).toHaveLength(2);
  expect(document.activeElement).toBe(screen.getByRole('columnheader', { name: 'Restart' }));
});

function Note({ port: { id, name } }: { port: Port }) {
  const [note, setNote] = useCellText(`${id}`, '');
  return (
    <input aria-label={`Note ${name}`} value={note} onChange={(e) => setNote(e.target.value)} />
  );
}

it('keeps what was typed in a cell while its row is filtered away', async () => {
  const noted: Column<Port>[] = [
    ...columns,
    { id: 'note', title: 'Note', cell: (row) => <Note port={row} /> },
  ];
  render(<Table aria-label="Ports" columns={noted} data={ports} />);
  const note = () => screen.queryByRole<HTMLInputElement>('textbox', { name: 'Note Port 9' });
  await person.type(note() as HTMLInputElement, 'spare');
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), '10');
  // The input has to be gone here, or the case would prove nothing about a text that outlasts its
  // cell.
  expect(note()).toBeNull();
  await person.click(screen.getByRole('button', { name: 'Clear the filter Port' }));
  expect(note()?.value).toBe('spare');
});

// The props are spread after the empty data, so an undefined data in them replaces it. Where they
// leave data out, the table counts as loaded and without rows.
it.each([
  ['its own rows', {}, 'Nothing here yet'],
  ['rows on their way', { data: undefined }, 'Loading the rows'],
  ['a failed answer', { data: undefined, hasFailed: true }, 'This table could not be loaded'],
  ['a search without a match', { empty: 'No match' }, 'No match'],
])('keeps the search, the titles and the filters above the word about %s', (_, props, word) => {
  const tools = <input type="search" />;
  render(<Table aria-label="Ports" columns={columns} data={[]} tools={tools} {...props} />);
  for (const role of ['searchbox', 'textbox']) screen.getByRole(role);
  expect(screen.getAllByRole('columnheader')).toHaveLength(3);
  screen.getByText(word);
});

it('keeps rows that could not be renewed, and says so', async () => {
  const onTryAgain = vi.fn();
  // The failure comes with rows at hand, so they stay and an alert is added; without data, the
  // failed case above shows a message instead of rows.
  render(
    <Table aria-label="Ports" columns={columns} data={ports} hasFailed onTryAgain={onTryAgain} />,
  );
  expect(names()).toHaveLength(3);
  within(screen.getByRole('alert')).getByText('These rows could not be renewed');
  await person.click(screen.getByText('Try again'));
  expect(onTryAgain).toHaveBeenCalled();
});

it('keeps its titles and filters when the filters leave no row', async () => {
  render(<Table aria-label="Ports" columns={columns} data={ports} />);
  // Port 10 is the only name with a 1 in it and is not down, so the second filter empties the
  // table. With the first one cleared, Port 9 is left, the port that is down.
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), '1');
  expect(names()).toEqual(['Port 10']);
  await person.click(screen.getByRole('button', { name: 'State: All' }));
  await person.click(screen.getByLabelText('Down'));
  screen.getByText('2 filters leave no row');
  expect(screen.getByRole('status').textContent).toBe('0 of 3 rows');
  await person.click(screen.getByRole('button', { name: 'Clear the filter Port' }));
  expect(names()).toEqual(['Port 9']);
});

it.each([
  ['on a page of its own', '', true],
  ['arranged beside others, where it keeps its size', 'react-grid-layout', false],
])('is printed with all its rows: %s', (_, place, isWhole) => {
  const many = Array.from({ length: 200 }, (_, at) => port(at, 10, 'Up'));
  render(
    <div className={place}>
      <Table aria-label="Ports" columns={columns} data={many} />
    </div>,
  );
  // The event leads to changes of state, and act lets React finish drawing before the names are
  // counted.
  act(() => void window.dispatchEvent(new Event('beforeprint')));
  // Checks both ways at once: all 200 names on a page of its own, and not all of them inside the
  // grid.
  expect(names().length === many.length).toBe(isWhole);
});

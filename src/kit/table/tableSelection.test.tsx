/*
 * Drives a rendered table by mouse and keyboard and checks which rows it reports as selected and
 * where the focus lands. Three of the four cases read the last call of a spy that is passed as
 * onSelect. The wrapper component holds the selection in state, as an owner would, while the
 * second case passes a fixed selection and only records what the table asks for.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { columns, type Port, person, port, ports } from '../../../tests/support/portTable';
import { NumberInput } from '../NumberInput';
import type { FilterControlProps } from './column';
import { Table } from './Table';

function SelectingTable({ rows, onSelect }: { rows: Port[]; onSelect: (rows: Port[]) => void }) {
  const [selected, setSelected] = useState<Port[]>([]);
  return (
    <Table
      aria-label="Ports"
      columns={columns}
      data={rows}
      selected={selected}
      onSelect={(chosen) => {
        // The table works from the selection it is given, so without this each click would start
        // again from an empty list.
        setSelected(chosen);
        onSelect(chosen);
      }}
    />
  );
}

it('selects the rows that show, counts those out of sight, and forgets those that have gone', async () => {
  const onSelect = vi.fn<(rows: Port[]) => void>();
  const selected = () => onSelect.mock.lastCall?.[0];
  const { rerender } = render(<SelectingTable rows={ports} onSelect={onSelect} />);
  const all = screen.getByRole<HTMLInputElement>('checkbox', { name: 'Select all rows' });
  await person.click(screen.getByRole('checkbox', { name: 'Select Port 9' }));
  expect(all.indeterminate).toBe(true);
  await person.click(all);
  screen.getByText('3 selected');
  await person.type(screen.getByRole('textbox', { name: 'Filter by Port' }), '9');
  screen.getByText('3 selected, 2 out of sight');
  await person.click(all);
  // With only port 9 in sight, the box took out that one row; 10 and 2 stay, in the order they
  // had.
  expect(selected()?.map(({ id }) => id)).toEqual([10, 2]);

  const renewed = port(2, 10, 'Down');
  // The filter still hides port 2, but it is looked up by id among all rows given. Port 10 is no
  // longer among them and drops out.
  rerender(<SelectingTable rows={[port(9, 10, 'Up'), renewed]} onSelect={onSelect} />);
  // The selection is renewed from a timer after the new rows are drawn, so the call isn't there
  // yet when rerender returns.
  await waitFor(() => expect(selected()).toEqual([renewed]));
});

it('"all" selects only rows that can be selected, and the others have no box', async () => {
  const onSelect = vi.fn<(rows: Port[]) => void>();
  const isUp = ({ state }: Port) => state === 'Up';
  const table = (data: Port[], selected: Port[]) => (
    <Table {...{ columns, onSelect, data, selected }} aria-label="Ports" canSelect={isUp} />
  );
  const { rerender } = render(table(ports, []));
  expect(screen.queryByRole('checkbox', { name: /Port 9/ })).toBeNull();
  await person.click(screen.getByRole('checkbox', { name: /all/i }));
  expect(onSelect.mock.lastCall?.[0]).toEqual(ports.filter(isUp));

  // One that can no longer be selected leaves the selection.
  const down = ports.map((port) => ({ ...port, state: 'Down' }));
  // The selected objects still say Up. What counts is the row that has the same id now, and that
  // one is Down.
  rerender(table(down, ports.filter(isUp)));
  await waitFor(() => expect(onSelect.mock.lastCall?.[0]).toEqual([]));
});

it('arrows lead from the box of all rows past the filters to that of the first row', async () => {
  const onSelect = vi.fn<(rows: Port[]) => void>();
  render(<SelectingTable rows={ports} onSelect={onSelect} />);
  screen.getByRole('checkbox', { name: 'Select all rows' }).focus();
  await person.keyboard('{ArrowDown}{ArrowDown} ');
  // The key is held down.
  fireEvent.keyDown(document.activeElement as Element, { key: ' ', repeat: true });
  // Had the repeated key ticked again, the row would be out and the last call would hold an empty
  // list.
  expect(onSelect.mock.lastCall?.[0]).toEqual(ports.slice(0, 1));
});

const NumberFilter = ({ value = '', onChange }: FilterControlProps) => (
  <NumberInput value={String(value)} onChange={({ target }) => onChange(target.value)} />
);

it('an arrow leads from a number that people filter by to the first row', async () => {
  // Everything matches, so typing 5 hides no row and the first one is still the first of the
  // ports.
  const filter = { Control: NumberFilter, matches: () => true };
  const speed = { id: 'speed', title: 'Speed', value: ({ id }: Port) => id, filter };
  render(<Table aria-label="Ports" columns={[speed]} data={ports} />);
  const field = screen.getByRole<HTMLInputElement>('textbox');
  await person.type(field, '5{ArrowDown}');
  // The arrow must move the focus without also stepping the number, say from 5 to 4.
  expect(field.value).toBe('5');
  expect(document.activeElement?.textContent).toBe(String(ports[0]?.id));
});

/*
 * Checks what becomes of a connection that two people change at the same time. Each case starts
 * from one opened connection, lays one person's changes over a colleague's, and looks at the
 * joined form and at whether somebody must decide. A closed status counts only with the board it
 * was chosen for, which most of the cases turn on.
 */
import { expect, it } from 'vitest';
import { toForm } from './connectionForm';
import { joinForms } from './joinForms';
import type { Connection } from './ticketSystem';
import { ticketSystems } from './ticketSystems';

const [closed, solved, done] = [31, 32, 41].map((id) => ({ id, name: `Status ${id}` }));
const networks = { board_id: 11, board_label: 'Networks' };
const desk = { board_id: 12, board_label: 'Service desk' };
const closes = { close_ticket_automatically: true };

/**
 * The colleague's changes lie over the raw connection, as a service would store it, and one's own
 * over the form made from it.
 */
const join = (opened: Connection, own: Connection, theirs: Connection, id = 'connectwise') => {
  const system = ticketSystems[id as keyof typeof ticketSystems];
  const before = toForm(system, opened);
  return joinForms(system, before, { ...before, ...own }, { ...opened, ...theirs });
};

// Each row gives one's own changes, the colleague's, the expected form and whether it is disputed.
// In the second row status 32 was chosen for board 11, but the colleague has moved to board 12, so
// their status 41 stands and the lost choice is a dispute. In the first row the board is one's own
// change, so status 41 comes with it and the colleague's 32 gives way quietly.
it.each<[string, Connection, Connection, Connection, boolean]>([
  [
    'a new board takes its status along',
    { ...desk, default_closed_status: done },
    { default_closed_status: solved },
    { ...desk, default_closed_status: done },
    false,
  ],
  [
    'a status is not put on a board that it was not chosen for',
    { default_closed_status: solved },
    { ...desk, default_closed_status: done },
    { ...desk, default_closed_status: done },
    true,
  ],
  [
    'two new boards',
    { board_id: 13, board_label: 'Projects', default_closed_status: closed },
    { ...desk, default_closed_status: done },
    { board_id: 13, default_closed_status: closed },
    true,
  ],
  [
    'what a colleague has changed beside it stays',
    { default_closed_status: solved },
    { company_id: 'theirs' },
    { company_id: 'theirs', default_closed_status: solved },
    false,
  ],
])('%s', (_what, own, theirs, form, isDisputed) => {
  const opened = { ...networks, ...closes, default_closed_status: closed };
  const joined = join(opened, own, theirs);
  expect(joined.form).toMatchObject(form);
  expect(joined.isDisputed).toBe(isDisputed);
});

// The form was complete while tickets were not closed automatically. Joined with the colleague's
// switch, the new board lacks a status, and that alone makes it disputed.
it('a board without a status is no answer once a colleague has tickets closed there', () => {
  expect(join(networks, desk, { ...closes, default_closed_status: closed }).isDisputed).toBe(true);
});

// One's own value stays in the form, and the colleague's is handed back beside it to be shown.
it('names what both have changed, also a credential', () => {
  const { form, isDisputed, theirs } = join(
    { ...networks, company_id: 'nw' },
    { company_id: 'ours' },
    { company_id: 'theirs' },
  );
  expect({ form, isDisputed, theirs }).toMatchObject({
    form: { company_id: 'ours' },
    isDisputed: true,
    theirs: { company_id: 'theirs' },
  });
});

// The ticket is joined member by member: 62 comes from one person and 92 from the other, so
// neither is lost and nothing is disputed.
it('members of one record are changed by several people', () => {
  const ticket = { priority_id: 61, source_id: 81, type_id: 91 };
  const { form, isDisputed } = join(
    { queue_id: 7, ticket },
    { ticket: { ...ticket, priority_id: 62 } },
    { ticket: { ...ticket, type_id: 92 } },
    'kaseya',
  );
  expect(form.ticket).toEqual({ priority_id: 62, source_id: 81, type_id: 92 });
  expect(isDisputed).toBe(false);
});

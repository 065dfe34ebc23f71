import { useState } from 'react';
import { changedFields } from '@/kit/form/changedFields';
import { toForm } from './connectionForm';
import { joinForms } from './joinForms';
import type { Connection, TicketSystem } from './ticketSystem';

export type ConnectionForm = ReturnType<typeof useConnectionForm>;

/** What somebody changes about a stored connection, until it is saved. */
export function useConnectionForm(system: TicketSystem, stored: Connection | undefined) {
  const [opened, setOpened] = useState(() => toForm(system, stored));
  const [form, setForm] = useState(opened);
  return {
    opened,
    form,
    isChanged: Object.keys(changedFields(opened, form)).length > 0,
    change: (members: Connection) => setForm((before) => ({ ...before, ...members })),
    /** Shows what a colleague has stored since, with what was changed here. */
    catchUp(latest: Connection) {
      setOpened(toForm(system, latest));
      setForm(joinForms(system, opened, form, latest).form);
    },
  };
}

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
  const [unsure, setUnsure] = useState<Connection>();
  const [theirs, setTheirs] = useState<Connection>({});
  return {
    opened,
    form,
    /** What was sent last, if no answer came to it. */
    unsure,
    setUnsure,
    isChanged: Object.keys(changedFields(opened, form)).length > 0,
    change: (members: Connection) => setForm((before) => ({ ...before, ...members })),
    /** What a colleague has stored in the place of what was changed here: the next try replaces it. */
    theirs,
    catchUp(latest: Connection) {
      const joined = joinForms(system, opened, form, latest, unsure);
      setOpened(toForm(system, latest));
      setUnsure(undefined);
      setForm(joined.form);
      setTheirs(joined.theirs);
    },
  };
}

import type { Option } from '../ticketSystem';

/** What a connection keeps of a choice: its id, and its name as it was then. */
export const storedOption = (id: unknown, label: unknown): Option[] =>
  id === undefined || id === null ? [] : [{ id: String(id), label: String(label ?? id) }];

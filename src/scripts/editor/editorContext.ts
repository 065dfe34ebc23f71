/*
 * Carries the state of one open script from `ScriptEditor` to the parts below it. The context
 * starts out undefined, so `useDriverEditor` can throw at once when a part is used outside the
 * editor, and its callers need no check.
 */
import { createContext, use } from 'react';
import type { Reply } from '@/api/useAnswer';
import type { CustomDriver, DriverParameter } from '@/requests/scripts/scriptRecords';
import type { CodeEditing } from './useCodeEditor';
import type { useTestRun } from './useTestRun';

interface ScriptEditing {
  driver: CustomDriver;
  code: CodeEditing;
  testing: ReturnType<typeof useTestRun>;
  parameters: Reply<readonly DriverParameter[]>;
}

/** What the parts of the editor have in common. */
export const DriverEditorContext = createContext<ScriptEditing | undefined>(undefined);

export function useDriverEditor(): ScriptEditing {
  const editing = use(DriverEditorContext);
  if (!editing) throw new Error('This stands inside the editor of a script');
  return editing;
}

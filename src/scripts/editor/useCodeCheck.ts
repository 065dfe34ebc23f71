import type { EditorView } from '@codemirror/view';
import { type RefObject, useRef, useState } from 'react';
import { logFailure } from '@/api/failure';
import { markLines } from '@/kit/code/codeMarks';
import { trackLines } from '@/kit/code/trackedLines';
import { useLifetime } from '@/platform/lifetime';
import { inspectCustomDriverCode } from '@/requests/scripts/driverRequests';
import type { CodeInspection } from '@/requests/scripts/scriptRecords';

export const NOTHING_FOUND: CodeInspection = { errors: [], functions: [] };

/** What the service finds in the code of an editor: its errors, and the functions that can be called. */
export function useCodeCheck(editorRef: RefObject<EditorView | undefined>, readText: () => string) {
  const screen = useLifetime();
  const [checked, setChecked] = useState<CodeInspection>();
  const [hasCheckFailed, setCheckFailed] = useState(false);
  const latest = useRef<{ text?: string; found: CodeInspection }>({ found: NOTHING_FOUND });

  async function inspect(text: string): Promise<CodeInspection> {
    const { data } = await inspectCustomDriverCode(text);
    const found = { errors: data.errors ?? [], functions: data.functions ?? [] };
    latest.current = { text, found };
    if (screen.aborted) return found;
    setChecked(found);
    setCheckFailed(false);
    // Who has typed on meanwhile keeps the former places: these belong to the text that was checked.
    const isCurrent = editorRef.current?.state.doc.toString() === text;
    if (isCurrent) {
      editorRef.current?.dispatch({
        effects: [
          markLines.of(found.errors.map(({ line }) => line)),
          trackLines.of(found.functions.map(({ line }) => line)),
        ],
      });
    }
    return found;
  }

  /** The check tells the functions, also those of code that nobody has saved yet. */
  async function check(): Promise<void> {
    setCheckFailed(false);
    try {
      await inspect(readText());
    } catch (error) {
      logFailure('The code was not checked', error);
      setCheckFailed(true);
    }
  }

  return { checked, hasCheckFailed, latest, inspect, check };
}

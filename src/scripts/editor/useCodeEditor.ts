import type { EditorView } from '@codemirror/view';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isSilence } from '@/api/failure';
import { renewAnswers } from '@/api/sessionAnswers';
import { write } from '@/api/write';
import { neededScript } from '@/components/neededScript';
import { goToLine, goToTracked } from '@/kit/code/trackedLines';
import { useLifetime } from '@/platform/lifetime';
import type {
  CodeInspection,
  CustomDriver,
  DriverFunction,
} from '@/requests/scripts/scriptRecords';
import { scriptDetails, scripts } from '../scriptQuestions';
import '../scripts.texts';
import { codeOf, OtherCodeStored, storeCode } from '../scriptWrites';
import { codeLeftIn } from './codeLeft';
import { DEFAULT_CODE, isAction, nextActionName, procedure } from './defaultCode';
import { NOTHING_FOUND, useCodeCheck } from './useCodeCheck';

/** The code of a script while people write it: what the check says, and what the service has stored. */
export function useCodeEditor(driver: CustomDriver) {
  const screen = useLifetime();
  const editorRef = useRef<EditorView>(undefined);
  const [left] = useState(() => codeLeftIn(driver.id));
  const [begun] = useState(() => left.read());
  const [codeChanged, setCodeChanged] = useState(begun !== undefined || !driver.code);
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  /** What the service had when the code was opened or saved last: nobody else's may be overwritten. */
  const stored = useRef(begun?.opened ?? codeOf(driver));
  /** A save had no answer: what was sent may be stored in place of that. */
  const isUnsure = useRef(false);
  const saving = useRef<Promise<CodeInspection | undefined>>(undefined);

  const readText = () => editorRef.current?.state.doc.toString() ?? stored.current;
  const isStored = (text: string) => text === stored.current && !isUnsure.current;
  const hasUnsavedCode = () =>
    editorRef.current !== undefined &&
    (isUnsure.current || readText() !== (stored.current || DEFAULT_CODE));
  const { checked, hasCheckFailed, latest, inspect, check } = useCodeCheck(editorRef, readText);
  const inspection = checked ?? NOTHING_FOUND;

  function onEditorMounted(mounted: EditorView): void {
    editorRef.current = mounted;
    left.forget();
    void check();
  }

  /** One step back brings the former code again. */
  function replaceText(text: string): Promise<unknown> {
    const editor = editorRef.current;
    editor?.dispatch({ changes: { from: 0, to: editor.state.doc.length, insert: text } });
    return check();
  }

  const latestCode = codeOf(driver);
  const follow = useEffectEvent((code: string) => {
    // Whoever is asked whose code stays has seen this one.
    if (code === stored.current || begun || saving.current || hasUnsavedCode()) return;
    stored.current = code;
    void replaceText(code);
  });
  // Nobody has touched it here: what was being saved when this was opened may only now be stored.
  useEffect(() => follow(latestCode), [latestCode]);

  async function storeOnce(): Promise<CodeInspection | undefined> {
    const code = readText();
    const found = latest.current.text === code ? latest.current.found : await inspect(code);
    try {
      await storeCode(driver.id, code, stored.current);
    } catch (error) {
      if (isSilence(error)) isUnsure.current = true;
      // Whoever has left is asked nothing more.
      if (!(error instanceof OtherCodeStored) || screen.aborted) throw error;
      return decide(error.code, code);
    }
    stored.current = code;
    isUnsure.current = false;
    // The session may have ended while it was on its way.
    const begun = left.read();
    if (begun) left.keep({ ...begun, opened: code });
    if (!screen.aborted) setCodeChanged(!isStored(readText()));
    renewAnswers([scripts, scriptDetails(driver.id)]);
    return found;
  }

  /** Somebody was faster: nobody's code goes without a word. */
  async function decide(others: string, own: string): Promise<CodeInspection | undefined> {
    renewAnswers([scripts, scriptDetails(driver.id)]);
    setCodeChanged(true);
    const { askWhichCode } = await neededScript(() => import('./conflict/askWhichCode'));
    const chosen = await askWhichCode(others, own);
    if (!chosen || screen.aborted) return undefined;
    stored.current = others;
    isUnsure.current = false;
    if (chosen === 'own') return storeOnce();
    await replaceText(others);
    return undefined;
  }

  /**
   * Stores what stands in the editor, with errors too. One save at a time; what was typed meanwhile is
   * stored after it. Rejects when the service can't be reached. Nothing, when somebody else's code stays.
   */
  async function store(): Promise<CodeInspection | undefined> {
    const before = saving.current;
    if (before) {
      const found = await before.catch(() => NOTHING_FOUND);
      // Whose code stays has just been decided, or is left open.
      if (!found) return undefined;
      if (isStored(readText())) return latest.current.found;
      return store();
    }
    setSaving(true);
    const running = storeOnce();
    saving.current = running;
    try {
      return await running;
    } finally {
      saving.current = undefined;
      setSaving(false);
    }
  }

  async function handleSaving(): Promise<boolean> {
    let isStored = false;
    const save = async () => {
      isStored = (await store()) !== undefined;
    };
    await write(save, { failed: 'SCRIPTS.CODE_NOT_SAVED' });
    setSaved(isStored);
    return isStored;
  }

  /**
   * The name that a new action will have. What was typed is stored first: it may hold functions that
   * nobody has listed yet.
   */
  async function findActionName(): Promise<string | undefined> {
    if (isSaving || (codeChanged && !(await handleSaving()))) return undefined;
    // Whoever has left meanwhile is asked nothing more.
    if (screen.aborted) return undefined;
    return nextActionName(latest.current.found.functions);
  }

  /** Writes it below everything else, and leads there. */
  async function addAction(action: Parameters<typeof procedure>[0]): Promise<void> {
    const editor = editorRef.current;
    if (!editor) return;
    const { doc } = editor.state;
    const gap = doc.toString().endsWith('\n') ? '\n' : '\n\n';
    editor.dispatch({ changes: { from: doc.length, insert: gap + procedure(action) } });
    await check();
    goToTracked(
      editor,
      latest.current.found.functions.findIndex(({ name }) => name === action.name),
    );
  }

  return {
    /** Until then nobody knows the functions. */
    isChecked: checked !== undefined,
    hasCheckFailed,
    check,
    functions: inspection.functions.filter((one) => !isAction(one)),
    actions: inspection.functions.filter(isAction),
    findActionName,
    addAction,
    goToFunction: ({ name }: DriverFunction) => {
      const place = inspection.functions.findIndex((one) => one.name === name);
      if (editorRef.current) goToTracked(editorRef.current, place);
    },
    goToLine: (line: number) => editorRef.current && goToLine(editorRef.current, line),
    initialText: begun?.text ?? (driver.code || DEFAULT_CODE),
    inspection,
    codeChanged,
    isSaving,
    /** By the last press on "Save". */
    isSaved,
    hasErrors: inspection.errors.length > 0,
    onEditorMounted,
    onCodeChange: (changed: EditorView) => setCodeChanged(!isStored(changed.state.doc.toString())),
    hasUnsavedCode,
    keepForNextSignIn: () => left.keep({ text: readText(), opened: stored.current }),
    store,
    handleSaving,
  };
}

export type CodeEditing = ReturnType<typeof useCodeEditor>;

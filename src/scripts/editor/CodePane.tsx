/*
 * Draws the code side of the script editor: the editor itself with its save button, a cover while
 * a test runs, the outcome of the last test, and a footer on the state of the code. Everything
 * shown comes from `useDriverEditor`, so both components must stand inside `DriverEditorContext`.
 * The button and the key on the document end in the same `code.handleSaving`. `CodeState` reads
 * the context again and gets only the time of the last save as a prop.
 */
import { Suspense, useEffect, useEffectEvent } from 'react';
import { Apart } from '@/kit/Apart';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { Spinner } from '@/kit/Spinner';
import { SvgIcon } from '@/kit/SvgIcon';
import { fromNow } from '@/platform/dates';
import { isLetterKey } from '@/platform/isLetterKey';
import { useLive } from '@/platform/live';
import { CodeEditor } from '../code';
import { translate } from '../scripts.texts';
import { useDriverEditor } from './editorContext';
import { TestOutcome } from './result/TestOutcome';

/**
 * Decides both which modifier key saves and which shortcut is printed beside the button.
 */
const isMac = /Mac/.test(navigator.platform);

/** The code, whether it passed the check, and what the last test has shown. */
export function CodePane() {
  const { driver, code, testing } = useDriverEditor();
  const { running, result, closeResult } = testing;

  // An effect event sees the `code` of the latest render, although the listener below is added
  // only once. A plain closure would go on saving through the `code` of the first render.
  const saveByKey = useEffectEvent((event: KeyboardEvent) => {
    if (!(isMac ? event.metaKey : event.ctrlKey)) return;
    // With Shift or Caps Lock it is another key.
    if (event.shiftKey || event.key === 'S') return;
    if (!isLetterKey(event, 's')) return;
    // Keeps the browser from opening its own dialog for saving the page. It comes after the
    // checks, so other keys keep their usual effect.
    event.preventDefault();
    void code.handleSaving();
  });
  // The listener sits on the document, so the shortcut works wherever the focus is, and it is
  // taken off when the pane goes.
  useEffect(() => {
    const listen = (event: KeyboardEvent) => saveByKey(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, []);

  return (
    <section className="tvx-card tvx-code-pane" aria-label={translate('CODE_PREVIEW')}>
      <header data-testid="tvx-driver-code-title">
        <h2>{translate('CODE_PREVIEW')}</h2>
        {/* The code itself tells it to those who only hear it. */}
        <small aria-hidden="true">{translate('KIT.LEAVE_CODE')}</small>
        <kbd>{isMac ? '⌘ S' : 'Ctrl S'}</kbd>
        <Button loading={code.isSaving} onClick={() => void code.handleSaving()}>
          {translate('KIT.SAVE')}
        </Button>
      </header>
      <div className="tvx-code-pane__code">
        <Suspense fallback={<Spinner />}>
          <CodeEditor
            label={translate('CODE_PREVIEW')}
            initialText={code.initialText}
            onMount={code.onEditorMounted}
            onChange={code.onCodeChange}
          />
        </Suspense>
        {running && (
          <div className="tvx-code-pane__cover" data-testid="running-code-loader" role="status">
            <Spinner width={60} />
            <b>{translate('CUSTOM_DRIVERS.TESTING_FUNCTION', { functionName: running.name })}</b>
            {running.label}
          </div>
        )}
      </div>
      <Apart>
        {result && <TestOutcome key={result.number} result={result} onClose={closeResult} />}
      </Apart>
      <CodeState lastSaved={driver.last_saved_time} />
    </section>
  );
}

function CodeState({ lastSaved }: { lastSaved: string }) {
  const { driver, code } = useDriverEditor();
  // Both have to agree: the flag on the script's record and the errors that the editor knows of
  // now. One of them is enough to turn the footer red.
  const isValid = driver.code_is_valid && !code.hasErrors;
  // Only the first error is shown, as a link that leads to its line; with an empty list `first` is
  // undefined and the link is left out.
  const [first] = code.inspection.errors;
  // Goes through `useLive` because the text ages while nothing else changes: "a minute ago" does
  // not stay true.
  const savedAgo = useLive(() => fromNow(lastSaved));
  return (
    <footer className={isValid ? undefined : 'tvx-code-pane__wrong'}>
      <SvgIcon
        iconName={isValid ? 'tick-circle' : 'alert'}
        color={isValid ? 'online' : 'offline'}
        size={2}
      />
      <b>{translate('CUSTOM_DRIVERS.DRIVER_CODE_VALIDATION', { valid: isValid })}</b>
      {first && (
        <Label isLink onClick={() => code.goToLine(first.line)}>
          {translate('SCRIPTS.ERROR_AT', { message: first.message, line: first.line })}
        </Label>
      )}
      <span role="status" className="tvx-only-read">
        {code.isSaved &&
          !code.isSaving &&
          !code.codeChanged &&
          translate(code.hasErrors ? 'SCRIPTS.CODE_SAVED_WITH_ERRORS' : 'SCRIPTS.CODE_SAVED')}
      </span>
      <span>
        {code.isSaving
          ? translate('SAVING')
          : driver.code
            ? `${translate('SCRIPTS.LAST_SAVE')}: ${savedAgo}`
            : translate('SCRIPTS.NOT_SAVED_YET')}
      </span>
    </footer>
  );
}

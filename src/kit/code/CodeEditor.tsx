/*
 * Wraps a CodeMirror editor in a React component. After the first render an effect builds the
 * editor inside a shadow root of the host element, and it destroys the editor when the component
 * goes. The view is then kept in state for the map and handed to `onMount`; from there on, callers
 * work with the view itself. Text, label and `isReadOnly` count only at creation.
 */
import { defaultKeymap, history, historyKeymap } from '@codemirror/commands';
import { javascript } from '@codemirror/lang-javascript';
import { bracketMatching, indentOnInput } from '@codemirror/language';
import { search, searchKeymap } from '@codemirror/search';
import { EditorState, type Extension } from '@codemirror/state';
import { EditorView, highlightActiveLine, keymap, lineNumbers } from '@codemirror/view';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { translate } from '../kit.texts';
import { CodeMap } from './CodeMap';
import { markedLines } from './codeMarks';
import { codeTheme } from './codeTheme';
import { tabInCode } from './tabInCode';
import { trackedLines } from './trackedLines';
import './CodeEditor.css';

interface CodeEditorProps {
  /** Read once: later changes don't undo what somebody types. */
  initialText: string;
  label: string;
  isReadOnly?: boolean;
  /** A small picture of the whole text, which leads to any place of it. */
  hasMap?: boolean;
  onMount?: ((editor: EditorView) => void) | undefined;
  /**
   * Called when the text changes, also by a dispatch from code, but not when only the selection
   * moves.
   */
  onChange?: ((editor: EditorView) => void) | undefined;
}

/** Code with numbered lines. A press on a number selects its line. */
export function CodeEditor({
  initialText,
  label,
  isReadOnly = false,
  hasMap = false,
  onMount,
  onChange,
}: CodeEditorProps) {
  const host = useRef<HTMLDivElement>(null);
  // State rather than a ref: setting it renders again, and only then can the map appear.
  const [mounted, setMounted] = useState<EditorView>();
  // The listener is registered once, yet it reaches the `onChange` of the latest render this way.
  const tellChange = useEffectEvent((editor: EditorView) => onChange?.(editor));

  // An element can get a shadow root only once, so a host that already has one, as when the effect
  // runs again, keeps it.
  const create = useEffectEvent((parent: HTMLDivElement) => {
    // Only there it may bring its styles along: the page's policy refuses them elsewhere.
    const root = parent.shadowRoot ?? parent.attachShadow({ mode: 'open' });
    const extensions: Extension[] = [
      lineNumbers({ domEventHandlers: { mousedown: selectLine } }),
      bracketMatching(),
      javascript(),
      search({ top: true }),
      codeTheme,
      markedLines,
      trackedLines,
      EditorView.contentAttributes.of({
        'aria-label': label,
        ...(!isReadOnly && { 'aria-description': translate('KIT.LEAVE_CODE') }),
      }),
      EditorView.updateListener.of(({ docChanged, view }) => docChanged && tellChange(view)),
      isReadOnly
        ? [EditorState.readOnly.of(true), keymap.of(searchKeymap)]
        : [
            history(),
            indentOnInput(),
            highlightActiveLine(),
            keymap.of([...defaultKeymap, ...historyKeymap, ...searchKeymap]),
            tabInCode(),
          ],
    ];
    const state = EditorState.create({ doc: initialText, extensions });
    // `root` tells CodeMirror where to put its styles. The cast is for the type only: a shadow
    // root can hold the editor but is no Element.
    const editor = new EditorView({ state, parent: root as unknown as Element, root });
    setMounted(editor);
    onMount?.(editor);
    return editor;
  });

  useEffect(() => {
    if (!host.current) return;
    const editor = create(host.current);
    return () => editor.destroy();
  }, []);

  return (
    <div className="tvx-code-editor">
      <div ref={host} className="tvx-code-editor__text" />
      {hasMap && mounted && <CodeMap editor={mounted} />}
    </div>
  );
}

/**
 * The selection ends before the line break. Returning true prevents the browser's own handling of
 * the press, which could take the focus away again.
 */
function selectLine(editor: EditorView, line: { from: number; to: number }): boolean {
  editor.dispatch({ selection: { anchor: line.from, head: line.to } });
  editor.focus();
  return true;
}

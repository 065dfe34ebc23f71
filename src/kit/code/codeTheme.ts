/*
 * Styles the editor in two parts: a theme for its frame, gutters, cursor and marked lines, and a
 * highlight style for the parts of the code. The colours are custom properties, which also reach
 * into a shadow root, so they follow the page without a new editor. Code whose tag isn't listed
 * keeps the ink of the whole editor.
 */
import { HighlightStyle, syntaxHighlighting } from '@codemirror/language';
import { EditorView } from '@codemirror/view';
import { tags } from '@lezer/highlight';

/**
 * The property holds bare channels, not a finished colour. That is why `rgba` can add an opacity
 * to the same property elsewhere in the theme.
 */
const rgb = (name: string) => `rgb(var(--${name}))`;

/** The colours of the application; what is no code stays pale. */
export const codeTheme = [
  EditorView.theme({
    '&': { height: '100%', color: rgb('ink'), fontSize: '13px' },
    '&.cm-focused': { outline: 'none' },
    '.cm-scroller': {
      fontFamily: 'ui-monospace, SFMono-Regular, Menlo, Consolas, monospace',
      lineHeight: '20px',
    },
    '.cm-gutters': { border: 'none', backgroundColor: rgb('surface'), color: rgb('ink-soft') },
    // Code that is scrolled sideways ends a little before the numbers.
    '.cm-lineNumbers .cm-gutterElement': {
      minWidth: '36px',
      paddingRight: '8px',
      cursor: 'default',
    },
    '.cm-activeLine, .cm-activeLineGutter': { backgroundColor: 'rgba(var(--accent-ink), 0.06)' },
    '.cm-cursor': { borderLeftColor: rgb('ink') },
    '&.cm-focused > .cm-scroller > .cm-selectionLayer .cm-selectionBackground, .cm-selectionBackground':
      { backgroundColor: 'rgba(var(--light-blue), 0.25)' },
    '.cm-wrong': {
      backgroundColor: 'rgba(var(--offline), 0.1)',
      boxShadow: `inset 3px 0 ${rgb('offline')}`,
    },
    '.cm-panels': { backgroundColor: rgb('surface'), color: rgb('ink') },
  }),
  syntaxHighlighting(
    HighlightStyle.define([
      { tag: [tags.keyword, tags.definitionKeyword], color: rgb('accent-ink') },
      { tag: [tags.string, tags.regexp], color: rgb('online-ink') },
      { tag: [tags.number, tags.bool, tags.null], color: rgb('issue-ink') },
      { tag: tags.comment, color: rgb('ink-soft') },
    ]),
  ),
];

import { findSlip } from './findSlip';
import type { Sandbox } from './sandbox';

export interface CodeError {
  type: string;
  message: string;
  line: number;
}

interface ScriptFunction {
  name: string;
  label: string;
  documentation: string;
  line: number;
  valid: boolean;
}

/** Every script has these two; whatever else is marked is an action. */
const NEEDED = ['validate', 'get_status'];

const TEXTS_AND_COMMENTS =
  /\/\*[\s\S]*?\*\/|\/\/.*|'(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`(?:\\.|[^`\\])*`/g;
const IMPORT = /^[ \t]*import\b(?!\s*\()/gm;
const MARKED =
  /\/\*\*((?:(?!\*\/)[\s\S])*?@remote_procedure\b(?:(?!\*\/)[\s\S])*)\*\/\s*(?:async\s+)?function\s+(\w+)/g;

/** What is wrong with a script, all of it at once, and which functions others may call. */
export function checkCode(
  code: string,
  sandbox: Sandbox | null,
): { errors: CodeError[]; functions: ScriptFunction[] } {
  const functions = markedFunctions(code);
  const imports = [...withoutTexts(code).matchAll(IMPORT)].map((found) =>
    lineAt(code, found.index),
  );
  const errors = imports.map((line) => ({
    type: 'ImportError',
    message: 'Scripts can not import others',
    line,
  }));
  // The engine stops at the first thing: an import that was found already must not hide the next.
  const rest = withoutLines(code, imports);
  const broken = sandbox ? sandbox.check(rest) : findSlip(rest);
  if (broken) errors.push({ type: 'SyntaxError', ...broken });
  for (const name of NEEDED.filter((one) => !functions.some((found) => found.name === one))) {
    errors.push({ type: 'MissingFunction', message: `The function ${name} is missing`, line: 1 });
  }
  errors.sort((one, other) => one.line - other.line);
  return {
    errors,
    functions: inOrder(functions).map((one) => ({
      ...one,
      valid: !errors.some(
        ({ line, type }) => type !== 'MissingFunction' && ownerOf(functions, line) === one.name,
      ),
    })),
  };
}

type Found = Omit<ScriptFunction, 'valid'>;

/** Those that can be called from outside, right or wrong. */
export const markedFunctions = (code: string): Found[] =>
  [...code.matchAll(MARKED)].map(({ 0: whole, 1: comment = '', 2: name = '', index }) => ({
    name,
    label: tagged(comment, 'label'),
    documentation: tagged(comment, 'documentation'),
    line: lineAt(code, index + whole.length),
  }));

const tagged = (comment: string, tag: string): string =>
  new RegExp(`@${tag}[ \\t]+(.*)`).exec(comment)?.[1]?.trim() ?? '';

const inOrder = (functions: Found[]): Found[] => [
  ...NEEDED.flatMap((name) => functions.find((one) => one.name === name) ?? []),
  ...functions.filter(({ name }) => !NEEDED.includes(name)),
];

/** The last function that begins before a line. */
const ownerOf = (functions: Found[], line: number): string | undefined =>
  functions.findLast((one) => one.line <= line)?.name;

/** The same code, with blanks in place of comments and texts. */
export const withoutTexts = (code: string): string =>
  code.replace(TEXTS_AND_COMMENTS, (found) => found.replace(/[^\n]/g, ' '));

const withoutLines = (code: string, lines: number[]): string =>
  code
    .split('\n')
    .map((text, place) => (lines.includes(place + 1) ? '' : text))
    .join('\n');

const lineAt = (code: string, index: number): number => code.slice(0, index).split('\n').length;

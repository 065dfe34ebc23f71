import { parser } from '@lezer/javascript';

/** What is wrong with the grammar of code, for where no engine can tell: the first thing, and its line. */
export function findSlip(code: string): { message: string; line: number } | null {
  let place: number | undefined;
  parser.parse(code).iterate({
    enter({ type, from }) {
      if (type.isError) place ??= from;
    },
  });
  if (place === undefined) return null;
  return { message: 'this is not understood', line: code.slice(0, place).split('\n').length };
}

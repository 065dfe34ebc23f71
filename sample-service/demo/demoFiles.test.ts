/*
 * Compares the stored demo fixtures, read as raw text, with what `demoFiles` renders now; a
 * missing, surplus or differing file fails.
 */
import { expect, test } from 'vitest';
import { demoFiles } from './demoFiles';

const written = import.meta.glob<string>('/demo-fixtures/*', {
  eager: true,
  query: '?raw',
  import: 'default',
});

test('the files of the demo are as the service answers now; if not, `npm run demo-fixtures`', async () => {
  const files = [...(await demoFiles())].map(([name, text]) => [`/demo-fixtures/${name}`, text]);
  expect(written).toEqual(Object.fromEntries(files));
});

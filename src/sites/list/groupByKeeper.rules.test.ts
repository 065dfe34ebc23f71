/*
 * Checks the order of groups and headers on lists written as short strings. A site is given as
 * "id:keeper", and in the expected rows a # marks a header.
 */
import { expect, it } from 'vitest';
import { groupByKeeper } from './groupByKeeper';

const headings = { own: 'My sites', withoutKeeper: 'No keeper' };

// "Zoe" comes before "adam" because a plain sort puts capitals first, and "zoe" is a group apart
// from "Zoe".
it.each([
  ['me', 'a:zoe b:me c: d:Zoe e:me f:adam', '#My sites b e #No keeper c #Zoe d #adam f #zoe a'],
  ['me', 'a: b:', '#No keeper a b'],
  [undefined, 'a:zoe b:', '#No keeper b #zoe a'],
  ['me', '', ''],
])('puts the sites that %s keeps first, then those of nobody: %s', (user, given, expected) => {
  const sites = given.split(' ').filter(Boolean);
  const rows = groupByKeeper(sites, (site) => site.split(':')[1] || undefined, user, headings);
  const text = rows.map((row) => (typeof row === 'string' ? row[0] : `#${row.groupName}`));
  expect(text.join(' ')).toBe(expected);
});

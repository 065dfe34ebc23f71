/*
 * Checks how a stored filter value is read against the choices of today: which words it shows, and
 * whether all of it can still be chosen. A small filter of two keepers and one extra mode serves
 * all cases.
 */
import { describe, expect, it } from 'vitest';
import { CONTENT, configured } from '../rules/chosenRule';
import { ALL_ROWS, chosenTexts, type FilterChoices, isSound, selectionOf } from './filterChoices';

const keepers: FilterChoices = {
  modes: [ALL_ROWS, { value: 'NOT_SET', label: 'Nobody' }],
  groups: [
    {
      id: CONTENT,
      title: 'Keepers',
      options: [
        { name: 'Anna', label: 'Anna', value: 1 },
        { name: 'Ben', label: 'Ben', value: 2 },
      ],
      isOpen: (mode) => mode !== 'NOT_SET',
    },
  ],
  isLoaded: true,
};

describe('the choices of a filter', () => {
  // Annabel is held with value 1, so she is shown as Anna; Carl's value 3 has no option, so his
  // stored name stays and the filter is no longer sound.
  it.each([
    ['nothing chosen', undefined, [], true],
    ['a text from elsewhere', 'Anna', [], true],
    ['one of them', { [CONTENT]: { Anna: 1 } }, ['Anna'], true],
    ['a mode, however it is written', configured('not_set'), ['Nobody'], true],
    [
      'ticks that the mode leaves out',
      { ...configured('NOT_SET'), [CONTENT]: { Ben: 2 } },
      ['Nobody'],
      true,
    ],
    ['one with another name by now', { [CONTENT]: { Annabel: 1 } }, ['Anna'], true],
    ['one who is gone', { [CONTENT]: { Anna: 1, Carl: 3 } }, ['Anna', 'Carl'], false],
    ['an unknown mode', configured('SOME'), [], false],
    ['an unknown group', { OTHERS: { Anna: 1 } }, [], false],
  ])('%s', (_, value, texts, isKnown) => {
    expect(chosenTexts(keepers, selectionOf(keepers, value))).toEqual(texts);
    expect(isSound(keepers, value)).toBe(isKnown);
  });

  it('one who is gone goes by a word where the name says nothing', () => {
    // The name 1 finds Anna by its value, while 107999 matches no option and takes the word for
    // gone.
    const value = { [CONTENT]: { 1: 1, 107999: 107_999 } };
    expect(chosenTexts({ ...keepers, gone: 'Gone' }, value)).toEqual(['Anna', 'Gone']);
  });

  it('nothing is taken for gone before the choices are known', () => {
    const value = { [CONTENT]: { Carl: 3 } };
    // With isLoaded true, the missing group alone would make this false.
    expect(isSound({ ...keepers, groups: [], isLoaded: false }, value)).toBe(true);
  });
});

/*
 * Sends keydown events to the page and counts which of them still reach a listener on the document
 * after keepKeysOfWords has seen them on the window.
 */
import { fireEvent } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { keepKeysOfWords } from './composedWords';

keepKeysOfWords(document);

it.each([
  ['holds back', 'the Enter key that ends a composed word', { key: 'Enter', keyCode: 229 }],
  ['holds back', 'the Escape key that takes a composed word back', { key: 'Escape', keyCode: 229 }],
  ['passes on', 'an Enter key of its own', { key: 'Enter', keyCode: 13 }],
  ['passes on', "a letter of a phone's keyboard", { key: 'Unidentified', keyCode: 229 }],
])('%s %s', (what, _, pressed) => {
  const heard = vi.fn();
  document.addEventListener('keydown', heard, { once: true });
  // Browsers empty a search field by Escape, also while a word is composed in it.
  expect(fireEvent.keyDown(document.body, pressed)).toBe(pressed.key !== 'Escape');
  // `once` only removes a listener that has run; after a key that was held back it would stay.
  document.removeEventListener('keydown', heard);
  expect(heard).toHaveBeenCalledTimes(what === 'passes on' ? 1 : 0);
});

/*
 * Renders each row's text with its search and checks that the text comes out unchanged and which
 * pieces are marked, in order.
 */
import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Highlighted } from './Highlighted';

it.each([
  ['a.b', '.', ['.']],
  ['Core Switch, switch', 'SWITCH', ['Switch', 'switch']],
  ['<img src=x onerror=alert(1)>', 'IMG', ['img']],
  ['a (b) [c] \\d', ') [', [') [']],
  ['Alder\u00a0Street', 'r s', ['r\u00a0S']],
  ['İzmir, Iğdır', 'i', ['İ', 'i', 'I', 'ı']],
  ['Printer', '', []],
  ['Printer', 'lamp', []],
])('shows %s as it is and marks "%s"', (text, search, marked) => {
  const { container } = render(<Highlighted text={text} search={search} />);
  expect(container.textContent).toBe(text);
  // Counts every element, so an img tag parsed from the text would fail here too.
  expect([...container.querySelectorAll('*')].map((mark) => mark.textContent)).toEqual(marked);
});

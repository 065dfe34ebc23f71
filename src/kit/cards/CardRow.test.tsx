/*
 * Checks that a row which fails to render leaves its neighbours standing.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { CardRow } from './CardRow';

afterEach(cleanup);

it('a row that can not be shown takes no other along', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('reportError', vi.fn());
  // Parsed JSON gets past the type of `name`. React throws on an object as a child, so the second
  // row must show the fallback text.
  const answer = JSON.parse('[{ "name": "Lobby" }, { "name": {} }, { "name": "Bar" }]');
  render(
    <ul>
      {answer.map(({ name }: { name: string }) => (
        <CardRow key={JSON.stringify(name)} name={name} />
      ))}
    </ul>,
  );
  const rows = screen.getAllByRole('listitem').map(({ textContent }) => textContent);
  expect(rows).toEqual(['Lobby', "This can't be shown now", 'Bar']);
});

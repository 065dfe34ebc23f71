/*
 * Draws the cell twice in the same place, so that React must match the old badges to the new ones
 * by their keys.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { MultiBadgeCell } from './MultiBadgeCell';

afterEach(cleanup);

it('two values of the same name both go with the next ones', () => {
  const { rerender } = render(<MultiBadgeCell items={['ConnectWise', 'ConnectWise']} />);
  rerender(<MultiBadgeCell items={['Zendesk']} />);
  expect(screen.getByTestId('multiBadgeItems').textContent).toBe('Zendesk');
});

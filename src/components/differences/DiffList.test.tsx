/*
 * Draws 200 lines and expects each as a list item, down to the last. The check waits, so rows may
 * also arrive after the first drawing.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { expect, it } from 'vitest';
import { DiffList } from './DiffList';
import { plainRows } from './drawnRows';

it('holds the lines out of sight, too, so that people can copy and search the whole text', async () => {
  const lines = Array.from({ length: 200 }, (_, at) => `vlan ${at}`);
  render(<DiffList name="Backup" rows={plainRows(lines.join('\n'))} question="backup" />);
  await waitFor(() => expect(screen.getAllByRole('listitem')).toHaveLength(200));
  expect(screen.getByText('vlan 199')).toBeTruthy();
});

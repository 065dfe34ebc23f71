import { render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import '../../tests/support/sampleSession';
import { lazyScreen } from './createComponentState';

it('a screen that was opened without a network opens once it is back', async () => {
  const load = vi.fn(async () => () => <p>The inventory</p>);
  load.mockRejectedValue(new TypeError('Failed to fetch'));
  vi.stubGlobal('reportError', () => {});
  vi.spyOn(console, 'error').mockReturnValue();
  const Screen = lazyScreen(load);
  render(<Screen />);
  await screen.findByText('This screen could not be shown');

  // The first sign of a network may be a wrong one.
  dispatchEvent(new Event('online'));
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  load.mockResolvedValue(() => <p>The inventory</p>);
  dispatchEvent(new Event('online'));
  await screen.findByText('The inventory');
});

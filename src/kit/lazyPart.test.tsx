import { cleanup, render, screen } from '@testing-library/react';
import { StrictMode, Suspense } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import { lazyPart } from './lazyPart';

afterEach(cleanup);

it('is asked for again by whoever comes back to a part that was missing, and not before', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const load = vi.fn(async () => () => <p>TCP services</p>);
  load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const Part = lazyPart(load, () => <p>Missing</p>);
  const screenWith = (name: string) => (
    <StrictMode>
      {name}
      <Suspense>
        <Part />
      </Suspense>
    </StrictMode>
  );
  const { rerender, unmount } = render(screenWith('First'));
  await screen.findByText('Missing');
  rerender(screenWith('Second'));
  expect(screen.getByText('Missing')).toBeDefined();
  expect(load).toHaveBeenCalledOnce();

  unmount();
  render(screenWith('Third'));
  await screen.findByText('TCP services');
  expect(load).toHaveBeenCalledTimes(2);
});

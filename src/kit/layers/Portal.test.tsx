/*
 * Moves one input between places by rerendering a screen with other targets, and checks after each
 * step where it stands. All steps share one mounted tree, so the typed text must survive every
 * move.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { Portal, PortalTarget } from './Portal';

afterEach(cleanup);

interface ScreenProps {
  targets: string[];
  to?: string;
  detach?: boolean;
}

function Screen({ targets, to = 'header', detach = true }: ScreenProps) {
  return (
    <>
      {targets.map((place) => (
        <section key={place} aria-label={place}>
          <PortalTarget name="header" />
        </section>
      ))}
      <main>
        <Portal to={to} detach={detach}>
          <input aria-label="Search" />
        </Portal>
      </main>
    </>
  );
}

/**
 * Gives the label of the section around the input, "MAIN" inside the unlabelled main element, or
 * "page" outside both.
 */
const place = () => {
  const element = screen.getByLabelText('Search').closest('section, main');
  return element?.getAttribute('aria-label') ?? element?.tagName ?? 'page';
};

it('moves its content to the target of the newest view, and never loses what was typed', async () => {
  const { rerender, unmount } = render(<Screen targets={[]} />);
  expect(place()).toBe('MAIN');
  await userEvent.type(screen.getByLabelText('Search'), 'switch');
  rerender(<Screen targets={['Sites']} />);
  expect(place()).toBe('Sites');
  rerender(<Screen targets={['Sites', 'Devices']} />);
  expect(place()).toBe('Devices');
  rerender(<Screen targets={['Sites', 'Devices']} detach={false} />);
  expect(place()).toBe('MAIN');
  rerender(<Screen targets={[]} to="" />);
  expect(place()).toBe('page');
  rerender(<Screen targets={['Sites']} />);
  rerender(<Screen targets={[]} />);
  // The target was removed with the content in it, so the portal puts it back in its own place.
  expect(place()).toBe('MAIN');
  // The text survives because the portal moves one container instead of drawing the input again.
  expect(screen.getByLabelText<HTMLInputElement>('Search').value).toBe('switch');
  unmount();
  expect(screen.queryByLabelText('Search')).toBeNull();
});

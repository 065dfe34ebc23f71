/*
 * Renders the bar and the card and checks what a user would see: the text, the width of the filler
 * and its colour.
 */
import { cleanup, render, screen } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import '@/kit/kit.texts';
import { ProgressBar } from './ProgressBar';
import { ProgressBarCard } from './ProgressBarCard';

// Each row renders anew, and `getByTestId` throws when an earlier filler is still on the page.
afterEach(cleanup);

// The text is rounded to one decimal while the width keeps the full value.
it.each([
  [64, '64 %', '64%'],
  [42.456, '42.5 %', '42.456%'],
  ['0', '0 %', '0%'],
])('shows %s per cent', (filledPercentage, text, width) => {
  render(<ProgressBar filledPercentage={filledPercentage} />);
  expect(screen.getByTestId('progressbar-completion-label').textContent).toBe(text);
  expect(screen.getByTestId('progressbar-filled-percentage').style.width).toBe(width);
});

// `Number` would turn the empty string and null into 0, so they must be caught before the
// conversion.
it.each(['unknown', '', null, undefined])('shows a dash for %s', (filledPercentage) => {
  const { container } = render(<ProgressBar filledPercentage={filledPercentage} />);
  expect(container.textContent).toBe('-');
});

// The last row has no maximum: it must stay at 0 in the normal colour.
it.each([
  [9, 10, '90%', 'accent-ink'],
  [10, 10, '100%', 'offline-ink'],
  [0, 0, '0%', 'accent-ink'],
])('warns when an allowance is used up: %i of %i', (quantity, maxQuantity, width, color) => {
  render(<ProgressBarCard {...{ quantity, maxQuantity }} />);
  const { style } = screen.getByTestId('progressbar-filled-percentage');
  expect(style.width).toBe(width);
  expect(style.backgroundColor).toContain(color);
  expect(screen.getByTestId('progress-bar-quantity').textContent).toBe(
    `${quantity}/${maxQuantity}`,
  );
});

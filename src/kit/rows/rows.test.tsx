/*
 * Tests how clicks and keys travel through ActionRow and EntityRow, where one press can reach
 * several handlers. Most tests therefore count calls, as a handler that runs twice is as wrong as
 * one that never runs. The last one checks what the status badge tells.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { Radio } from '../Radio';
import { ActionRow } from './ActionRow';
import { EntityRow } from './EntityRow';

// Clears the page between tests, or a query for the one button would also find those of earlier
// tests.
afterEach(cleanup);

it('lets the button do what the row does, unless it has a task of its own', async () => {
  const user = userEvent.setup();
  const onRowClick = vi.fn();
  const onButtonClick = vi.fn();
  const { rerender } = render(<ActionRow title="Add a note" onRowClick={onRowClick} />);
  // The button is the only stop here: without onButtonClick the texts get no tab stop.
  await user.tab();
  await user.keyboard('{Enter}');
  expect(onRowClick).toHaveBeenCalledOnce();

  rerender(<ActionRow title="Add a note" {...{ onRowClick, onButtonClick }} />);
  // The click starts on the icon and bubbles to the button, which stops it there, so the row's
  // count stays at one.
  await user.click(screen.getByTestId('icon-plus'));
  expect(onButtonClick).toHaveBeenCalledOnce();
  expect(onRowClick).toHaveBeenCalledOnce();
  // The click has left the focus on the button, so Tab now moves on to the texts, where Space runs
  // the row's action.
  await user.tab();
  await user.keyboard(' ');
  expect(onRowClick).toHaveBeenCalledTimes(2);
});

// The state's name becomes the prop, set to true. Text and button are both clicked because they
// are blocked in different places: the row by its missing handler, the button by its own props.
it.each(['disabled', 'loading'])('does nothing while it is %s', async (state) => {
  const onClick = vi.fn();
  render(
    <ActionRow
      title="Add a note"
      onRowClick={onClick}
      onButtonClick={onClick}
      {...{ [state]: true }}
    />,
  );
  await userEvent.click(screen.getByText('Add a note'));
  await userEvent.click(screen.getByRole('button'));
  expect(onClick).not.toHaveBeenCalled();
});

it('selects its site with a click anywhere, and tells it once', async () => {
  const onClick = vi.fn();
  const onChange = vi.fn();
  render(
    <EntityRow
      id={7}
      title="Riverside Office"
      onClick={onClick}
      RightInputComponent={(props) => <Radio {...props} onChange={onChange} />}
    />,
  );
  // Two clicks reach the row, the one on the title and the one that the label passes to the radio
  // button. Only the second may count.
  await userEvent.click(screen.getByText('Riverside Office'));
  expect(onChange).toHaveBeenCalledOnce();
  expect(onClick).toHaveBeenCalledOnce();
});

it('tells online from offline in words, and nothing when it does not know', () => {
  const { rerender } = render(<EntityRow id={7} title="Till" isOnline={false} />);
  expect(screen.getByRole('img', { name: 'Offline' })).toBeTruthy();
  // The row's whole text is its title: neither being online nor the "never" adds any.
  rerender(<EntityRow id={7} title="Till" isOnline lastStatusChange="never" />);
  expect(screen.getByTestId('entityRow').textContent).toBe('Till');
  // Without isOnline and status the badge is left out altogether.
  rerender(<EntityRow id={7} title="Till" />);
  expect(screen.queryByRole('img')).toBeNull();
});

import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { escapeHtml } from '@/platform/escapeHtml';
import { MessageBanner } from './MessageBanner';
import { truncateText } from './messageParts';

afterEach(cleanup);

const textOf = (message: string, threshold: number) =>
  truncateText(message, threshold)
    .map(({ text }) => text)
    .join('');

it.each([
  ['a short text', 'ab', 50, 'ab'],
  ['a text that is too long', 'x'.repeat(60), 50, `${'x'.repeat(48)} …`],
  ['a part that has no room', `${'x'.repeat(49)}<b>0123456789</b>`, 50, `${'x'.repeat(49)} …`],
  ['parts after a full budget', 'abcde<b>f</b>', 5, 'abcde'],
  ['nested markup', 'a <b>b <i>c</i></b>', 50, 'a b c'],
  ['an element around everything', '<p>See <b>this</b></p>', 50, 'See this'],
  [
    'a name that nobody escaped',
    'Ping <img src="x" onerror="hack()">',
    50,
    'Ping <img src="x" onerror="hack()">',
  ],
  ['an escaped name', `Ping ${escapeHtml("<b>R&D's</b>")}`, 50, "Ping <b>R&D's</b>"],
])('cuts %s', (_, message, threshold, expected) => {
  expect(textOf(message, threshold)).toBe(expected);
});

it('opens web addresses, and no scripts', () => {
  render(
    <MessageBanner
      titleText="Failed"
      description={`See <a href="https://tarvex.example/a">this</a>, <a href=" java\nscript:hack()" target="_self">here</a> <a>there</a>`}
    />,
  );
  expect(screen.getByText('this').getAttribute('href')).toBe('https://tarvex.example/a');
  expect(screen.getByText('this').getAttribute('target')).toBe('_blank');
  expect(screen.getByText('here').hasAttribute('href')).toBe(false);
  expect(screen.getByText('there').hasAttribute('href')).toBe(false);
});

it('uses the text of an action as a name only', async () => {
  const user = userEvent.setup();
  const edit = vi.fn();
  const hack = vi.fn();
  Object.assign(globalThis, { hack });
  render(
    <MessageBanner
      titleText={
        '<u onclick="edit">Change it</u> <u onclick="hack()">Win</u> <u onclick="toString">Odd</u>'
      }
      messageActions={{ edit }}
    />,
  );
  await user.click(screen.getByText('Win'));
  await user.click(screen.getByText('Odd'));
  await user.click(screen.getByRole('button', { name: 'Change it' }));
  expect(edit).toHaveBeenCalledOnce();
  expect(hack).not.toHaveBeenCalled();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

it.each([
  [300, '300px'],
  ['300', '300px'],
  ['50%', '50%'],
])('is as wide as told: %s', (width, expected) => {
  render(<MessageBanner titleText="Saved" width={width} />);
  expect(screen.getByTestId('message-banner').style.width).toBe(expected);
});

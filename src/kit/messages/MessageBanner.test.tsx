import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { loadTranslations, type TextKey } from '@/platform/texts';
import { MessageBanner } from './MessageBanner';
import { type Markup, markup, translateMarkup } from './markup';
import { truncateText } from './messageParts';

afterEach(cleanup);

const textOf = (message: string | Markup, threshold: number) =>
  truncateText(message, threshold)
    .map(({ text }) => text)
    .join('');

it.each([
  ['a short text', 'ab', 50, 'ab'],
  ['a text that is too long', 'x'.repeat(60), 50, `${'x'.repeat(48)} …`],
  [
    'a part that has no room',
    markup`${'x'.repeat(49)}<b>0123456789</b>`,
    50,
    `${'x'.repeat(49)} …`,
  ],
  ['parts after a full budget', markup`abcde<b>f</b>`, 5, 'abcde'],
  ['nested markup', markup`a <b>b <i>c</i></b>`, 50, 'a b c'],
  ['an element around everything', markup`<p>See <b>this</b></p>`, 50, 'See this'],
  ['a plain text with markup in it', "<b>R&D's</b>", 50, "<b>R&D's</b>"],
])('cuts %s', (_, message, threshold, expected) => {
  expect(textOf(message, threshold)).toBe(expected);
});

it('opens web addresses, but runs no scripts and calls nobody', () => {
  render(
    <MessageBanner
      titleText="Failed"
      description={markup`See <a href="https://tarvex.example/a">this</a>, <a href=" java\nscript:hack()" target="_self">here</a> <a>there</a> <a href="tel:+39049">now</a>`}
    />,
  );
  expect(screen.getByText('this').getAttribute('href')).toBe('https://tarvex.example/a');
  expect(screen.getByText('this').getAttribute('target')).toBe('_blank');
  expect(screen.getByText('here').hasAttribute('href')).toBe(false);
  expect(screen.getByText('there').hasAttribute('href')).toBe(false);
  expect(screen.getByText('now').hasAttribute('href')).toBe(false);
});

it('shows bold and italic words, and never takes a name for a link', () => {
  const name = '<a href="https://hack.example">Sign in again</a>';
  loadTranslations({ REFUSED: '<strong>{{name}}</strong> refused, <i>twice</i>' });
  render(
    <MessageBanner
      titleText={translateMarkup('REFUSED' as TextKey, { name })}
      titleTextThreshold={200}
      description={name}
    />,
  );
  expect(screen.getByText(name, { selector: 'b' })).toBeTruthy();
  expect(screen.getByText('twice').tagName).toBe('I');
  expect(screen.queryByRole('link')).toBeNull();
});

it('uses the text of an action as a name only', async () => {
  const user = userEvent.setup();
  const edit = vi.fn();
  const hack = vi.fn();
  Object.assign(globalThis, { hack });
  render(
    <MessageBanner
      titleText={markup`<u onclick="edit">Change it</u> <u onclick="hack()">Win</u> <u onclick="toString">Odd</u>`}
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

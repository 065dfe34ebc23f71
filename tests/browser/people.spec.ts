/*
 * Writes to the support chat from a site's activity screen, waits for the greeting, and adds a
 * note while the chat is still open. Closing the chat comes last, so both have to work side by
 * side.
 */
import { expect } from '@playwright/test';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

test('somebody asks support about a site, and leaves a note for the colleagues', async ({
  page,
}) => {
  const violations = collectViolations(page);
  await page.goto('/#/site/107002/activity');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'Support chat' }).click();
  const field = page.getByLabel('Write a message');
  await field.fill('The meeting room has no network');
  await field.press('Enter');
  const chat = page.getByRole('log', { name: 'Support chat' });
  await expect(chat.getByText(/^Hello Maria/)).toBeVisible();

  // The chat takes its room from the screen and covers none of it.
  await page.getByRole('button', { name: 'Add note' }).click();
  // Playwright clicks a button only where nothing covers it, so this popup would not open with the
  // chat lying over “Add note”.
  const note = page.getByTestId('add-note-modal');
  await note.getByLabel('Note').fill('Support looks at the meeting room');
  // Limited to the popup, because the button behind it has the same name.
  await note.getByRole('button', { name: 'Add note' }).click();
  await expect(page.getByText('Support looks at the meeting room')).toBeVisible();
  await page.getByRole('button', { name: 'Solved, close chat' }).click();
  await expect(chat).toBeHidden();
  expect(violations).toEqual([]);
});

/*
 * Opens a feature whose entry script is fetched at run time and notes each request for such a
 * script. One single load, from the path of the version named in the address, may be on the list
 * at the end.
 */
import { expect } from '@playwright/test';
import { signIn } from './signIn';
import { test } from './test';

test('a feature that is deployed apart opens in the page, with its own title in the menu', async ({
  page,
}) => {
  const entries: string[] = [];
  // Listens before the navigation, so that the first request is noted too; host and query are
  // dropped.
  page.on('request', (request) => {
    if (request.url().includes('moduleEntry')) entries.push(new URL(request.url()).pathname);
  });
  await page.goto('/?endpointVersion=v4&endpointRemoteSrc=https://elsewhere.test#/endpoint');
  await signIn(page, 'endpoints');
  await page.getByRole('button', { name: 'Remove the threat' }).click();
  await expect(page.getByText('Protected')).toHaveCount(5);
  await expect(page.getByRole('link', { name: 'Brontel for Business' })).toBeVisible();
  expect(entries).toEqual(['/module/endpoint/v4/moduleEntry.js']);
});

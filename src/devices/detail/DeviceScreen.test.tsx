/*
 * Follows the page of a device through the whole application: opened from the list or by a link,
 * with reads that fail, and after the device is gone. The tests change the records of a sample
 * service or add failures to them, and then let the application read again. They check both the
 * screen and the address, since where people end up is part of what is promised.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { holdAnswers } from '../../../tests/support/holdAnswers';
import { openApplication } from '../../../tests/support/openApplication';

const SITE = 107_001;
const HOUR = 3_600_000;
const person = userEvent.setup();

afterEach(() => inject('userService').logout());

it('a device is opened from the list, with what happened to it, and leads back', async () => {
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
  });
  const device = [...service.records.devices.of(SITE).values()].at(-1);
  if (!device) throw new Error('The site has no devices');
  const from = Date.now() - 5 * HOUR;
  // This outage is over: it lasted from five to four hours ago, and so leaves two events behind.
  service.records.timeline.takeDown(device, { from, to: from + HOUR });
  await person.click(await screen.findByRole('link', { name: device.name }));
  await screen.findByRole('heading', { name: device.name, level: 1 });
  const events = await screen.findByRole('list', { name: 'Last events' });
  const happened = [...events.querySelectorAll('strong')].map(({ textContent }) => textContent);
  // The newest event comes first, so the return stands before the outage. Older events may follow,
  // which is why only two are compared.
  expect(happened.slice(0, 2)).toEqual(['Came online', 'Went offline']);

  // An outage without an end: it began two hours ago, which the badge has to tell once the devices
  // are read again.
  service.records.timeline.takeDown(device, { from: Date.now() - 2 * HOUR, to: Infinity });
  await inject('deviceService').getDevices();
  await screen.findByText('Offline 2 hrs');

  // Taken from the records directly, not with the page's own action, so nothing leads away and the
  // page itself has to say that the device is gone.
  service.records.devices.of(SITE).delete(device.id);
  await inject('deviceService').getDevices();
  await screen.findByText('This device is no longer there');
  await person.click(screen.getByRole('link', { name: 'All devices of the site' }));
  await waitFor(() => expect(location.hash).toBe(`#/site/${SITE}/devices`));
});

it('a device that can not be read now shows what was known, with nothing in the way', async () => {
  // Keeps errors that are logged during the failed read out of the output of the tests.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const service = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 20,
  });
  const device = [...service.records.devices.of(SITE).values()].at(-1);
  if (!device) throw new Error('The site has no devices');
  const link = await screen.findByRole('link', { name: device.name });
  // Added after the list has come, and for the path of this one device only: what the list has
  // brought is the former state that stays on the screen.
  service.records.failures.push({ path: `/device/${device.id}`, status: 500 });
  await person.click(link);
  await screen.findByText(`${device.name} could not be read. You see its former state.`);
  screen.getByRole('heading', { name: device.name, level: 1 });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

it('a device is not told to be gone when the devices could not be read', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1, devices: 20 });
  const [device] = records.devices.of(SITE).values();
  // Here the whole list fails, so the application knows no device at all and can not tell whether
  // this one exists.
  records.failures.push({ path: `/user/${OWNER_ID}/agent/${SITE}/device`, status: 500 });
  location.hash = `/site/${SITE}/device/${device?.id}`;
  const again = await screen.findByRole('button', { name: 'Try again' });
  // The next refresh comes by itself: who is about to press the button keeps it.
  again.focus();
  // Holds the answer back, so that the time between the request and its answer can be looked at.
  const release = holdAnswers(`/agent/${SITE}/device`);
  // Not awaited here: it can end only after the answer is released below.
  const refresh = inject('deviceService').getDevices();
  await waitFor(() => expect(again.getAttribute('aria-busy')).toBe('true'));
  expect(document.activeElement).toBe(again);
  await release();
  await refresh;
  await waitFor(() => expect(again.getAttribute('aria-busy')).toBeNull());
  // From here on the service answers again, so pressing the button brings the device.
  records.failures.length = 0;
  await person.click(again);
  await screen.findByRole('heading', { name: device?.name, level: 1 });
  expect(screen.queryByText('This device is no longer there')).toBeNull();
});

it('a device that a link has opened leads to the list once it is deleted, whatever was looked at', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}/device/20002`, {
    sites: 1,
    devices: 20,
  });
  await person.click(await screen.findByRole('tab', { name: 'Alerts' }));
  // The tab is now in the address, which is a step inside the application. The page has settled on
  // arrival that a link opened it, so deleting still leads to the list and not back in the
  // history.
  await waitFor(() => expect(location.hash).toContain('tab=alerts'));
  await person.click(screen.getByRole('button', { name: 'More actions' }));
  await person.click(await screen.findByRole('button', { name: 'Delete device' }));
  await person.click(await screen.findByRole('button', { name: /^Yes/ }));
  await waitFor(() => expect(location.hash).toBe(`#/site/${SITE}/devices`));
  expect(records.devices.of(SITE).has(20_002)).toBe(false);
});

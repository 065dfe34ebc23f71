import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { OWNER_ID } from '../../../sample-service/accounts/people';
import { openApplication } from '../../../tests/support/openApplication';
import { CLICKABLE_CONTACTS_CHANNEL_TYPES } from './clickableChannelTypes';

const person = userEvent.setup();
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));
const field = (name: string) => screen.getByRole<HTMLInputElement>('textbox', { name });
const group = (name: string) => screen.findByRole('region', { name });

const open = () =>
  openApplication('owner', '/alerts?tab=contact_channels', { sites: 1, devices: 1 });

afterEach(() => inject('userService').logout());

it('adds a channel once all is right and the service agrees', async () => {
  const { records } = await open();
  await press('Add a chat');
  await person.type(field('Token'), '55:secret');
  await person.type(field('Chat ID'), '4471203');
  await person.type(field('Name'), 'Field engineers');

  records.failures.push({ path: '/communication-channel', method: 'POST', status: 500, times: 1 });
  await press('Add');
  expect((await screen.findByRole('alert')).textContent).toContain('The channel was not added');
  expect(field('Token').value).toBe('55:secret');
  await press('Add');

  const telegram = within(await group('Telegram'));
  await telegram.findByText('Chat 4471203');
  expect(document.body.textContent).not.toContain('secret');
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());

  await press('Add a chat');
  await person.type(field('Token'), ' 55:secret ');
  await screen.findByText('You have this channel already');
});

it('switches off the shared alerts that a deleted channel leaves without any', async () => {
  const { records } = await open();
  // Colleagues have changed who is told since this window was opened.
  const known = records.eventProfiles.get(OWNER_ID);
  Object.assign(known.get(902) ?? {}, { channels: [302, 301] });
  Object.assign(known.get(904) ?? {}, { channels: [302] });
  Object.assign(known.get(901) ?? {}, { channels: [] });
  await press('Delete #network-alerts');
  // As far as this window knows by now.
  await screen.findByText(/reach nobody else are turned off: Important device\.$/);
  await press('Yes, delete');
  await screen.findByText(/^“Core network” had no other channel/);
  const alerts = [...records.eventProfiles.get(OWNER_ID).values()];
  const isOn = (name: string) => alerts.find((alert) => alert.name === name)?.is_enabled;
  expect([isOn('Core network'), isOn('Important device')]).toEqual([false, true]);
  // It had no channel before, so this deletion is none of its business.
  expect(isOn('Site down')).toBe(true);
  expect(within(await group('Slack')).queryByText('#network-alerts')).toBeNull();
  // Who deletes one after another goes on with the next.
  const next = within(await group('Microsoft Teams')).getByRole('button', { name: 'Add a room' });
  await waitFor(() => expect(document.activeElement).toBe(next));
});

it('opens the popup for the kind that somebody was sent to add, if there is room', async () => {
  const { records } = await openApplication('owner', '/sites', { sites: 1, devices: 1 });
  const slack = CLICKABLE_CONTACTS_CHANNEL_TYPES.find(({ id }) => id === 'SLACK');
  slack?.onAddClick(() => {});
  await screen.findByRole('dialog', { name: 'Add a Slack room' });
  await press('Cancel');

  const channels = records.channels.get(OWNER_ID);
  for (let id = 1; channels.size < 100; id++) {
    channels.set(id, { id, type: 'EMAIL', description: '', endpoint: `${id}@sample.test` });
  }
  await inject('userService').getUser().fetchCommunicationChannels(true);
  await screen.findByText('100 of 100 channels');
  await press('Add an address');
  await screen.findByRole('dialog', { name: 'No room for another channel' });
  await press('OK');
});

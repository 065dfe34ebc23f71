/*
 * Checks the signed-in user against the sample service: badges, presentation rules, contact
 * channels and shared alerts. Each test of the large group signs in as the owner and reads the
 * alerts first, so the tests start with a filled list. Many of them hold on to an alert or to the
 * list itself and look at it again after a change, because screens do the same. The later ones
 * delay or fail single requests to check what happens when answers come in an awkward order.
 */
import { waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { store } from '@/domain/core/store';
import { selectCurrentUser } from '@/domain/people/userSelectors';
import { inject } from '@/platform/injector';
import { communicationChannelHandler } from '@/requests/alerts/alertingHandlers';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { EventProfile } from '../alerts/EventProfile';
import { presentationRulesFrom } from '../core/presentationRules';
import { User } from './User';

/**
 * It has no program, so the badge says AREA unless a row adds 'saffron'.
 */
const ACME = { company: { name: 'Acme' } };

// The last row shows that the company name goes only before corporate roles: a PARTNER of Acme is
// plain 'PORTAL'.
it.each<[badge: string, Partial<User>]>([
  ['ACME SUPER ADMIN', { type: 'DIRECTOR', membership: ACME }],
  ['ACME AREA MANAGER', { type: 'MANAGER', membership: ACME }],
  ['ACME REGIONAL MANAGER', { type: 'MANAGER', membership: { ...ACME, program: 'saffron' } }],
  ['AREA MEMBER', { type: 'AREA_MEMBER' }],
  ['PORTAL', { type: 'PARTNER', membership: ACME }],
])('wears the badge %s', (badge, fields) => {
  expect(new User(fields).getBadge()).toBe(badge);
});

// The answer names one switch of side_menu; the other switches of that group must come from the
// defaults, so the group is merged and not replaced.
it('keeps every switch that the service does not name', () => {
  const rules = presentationRulesFrom({
    side_menu: { has_full_logo: true },
    experimental_features: ['can_see_device_variables'],
  });
  const defaults = presentationRulesFrom();
  expect(rules).toEqual({
    ...defaults,
    side_menu: { ...defaults.side_menu, has_full_logo: true },
    experimental_features: ['can_see_device_variables'],
  });
  expect(presentationRulesFrom()).toEqual(defaults);
});

describe('a signed-in user', () => {
  let service: SampleService;
  let user: User;
  // Read from the store at each call, so that it shows the state after the latest change.
  const integrations = () => Object.values(store.getState().external_integrations.items);
  const alertNamed = (name: string) => user.event_profiles?.find((alert) => alert.name === name);

  beforeEach(async () => {
    service = await signInAs('owner');
    user = inject('userService').getUser();
    await user.fetchEventProfiles(true);
  });

  it('finds its shared alerts with their channels and the names of their events', () => {
    expect(alertNamed('Site down')).toMatchObject({
      channels: [{ description: 'On-call mailbox' }, { description: '#network-alerts' }],
      translatedEvents: ['Site went offline', 'Site is back online'],
    });
    expect(alertNamed('Site down')?.hasAgentEvents()).toBe(true);
    expect(alertNamed('Site down')?.hasDeviceEvents()).toBe(false);
  });

  it('has an alert that watches nothing yet, but none whose events can not be read', async () => {
    // Both alerts are already in the user's list from the setup. After the forced reading the one
    // with null events stays with an empty list, while the one with the text 'all' is dropped from
    // the list.
    const [first, second] = service.records.eventProfiles.get(71_001).values();
    Object.assign(first ?? {}, { events: null });
    Object.assign(second ?? {}, { events: 'all' });
    await user.fetchEventProfiles(true);
    expect(user.getEventProfile(first?.id ?? 0)?.events).toEqual([]);
    expect(user.getEventProfile(second?.id ?? 0)).toBeUndefined();
  });

  it('reads channels that come as records, and names events that it does not know itself', () => {
    const record = { id: 1, name: 'a', is_enabled: true, tag: 'RED', channels: [{ id: 301 }] };
    // The channel comes as a record with an id instead of a bare number. Of the two events one has
    // a text, and 'agent_theft' has none and is shown under its own name.
    const alert = new EventProfile({ ...record, events: ['agent_offline', 'agent_theft'] }, user);
    expect(alert.channels.map(({ id }) => id)).toEqual([301]);
    expect(alert.translatedEvents).toEqual(['Site went offline', 'agent_theft']);
  });

  it('keeps channels in step with alerts, integrations and the store', async () => {
    const zendesk = { type: 'TICKETING_SYSTEM', description: 'Desk', endpoint: 'zendesk' } as const;
    const connection = { domain_name: 'northwind', user_name: 'ann', api_token: 'token' };
    const { id } = await user.addCommunicationChannel({ ...zendesk, connection });
    // For a ticketing system the service name is the endpoint in upper case, so 'zendesk' becomes
    // 'ZENDESK' and not 'TICKETING_SYSTEM'.
    expect(integrations()).toContainEqual({ id, kind: 'channel', serviceName: 'ZENDESK' });

    const alert = alertNamed('Site down');
    await alert?.addCommunicationChannel({ ...zendesk, id });
    await user.updateCommunicationChannel(id, { ...zendesk, connection, description: 'Help desk' });
    // The alert shows the new description without being read again, and the connection with its
    // token is gone from what is kept.
    expect(alert?.channels.at(-1)).toEqual({ ...zendesk, id, description: 'Help desk' });

    // A colleague has deleted it in the meantime.
    await communicationChannelHandler.deleteCommunicationChannel(id);
    // The service no longer has this channel, yet the deletion must succeed and tidy up the user,
    // the alert and the store.
    await user.deleteCommunicationChannel(id);
    expect(alert?.channels).toHaveLength(2);
    expect(integrations()).toEqual([]);
    expect(user.getCommunicationChannel(id)).toBeUndefined();
    const { communicationChannels } = selectCurrentUser(store.getState()) ?? {};
    // The store has its own copy of the channels, so equal content is compared and not the same
    // object.
    expect(communicationChannels).toEqual(user.communicationChannels);
    // Seven channels were there at the start; the added one made eight and its deletion brings
    // them back to seven.
    expect(communicationChannels).toHaveLength(7);
  });

  it('leaves its channels open to the marks of screens', () => {
    const [channel] = user.communicationChannels ?? [];
    // Assigning to a frozen object throws in a module, so this fails if the store is ever given
    // the user's own channel objects instead of a copy.
    expect(Object.assign(channel ?? {}, { selected: true })).toHaveProperty('selected', true);
  });

  it('still reads the other channels after one was added before them', async () => {
    const email = { type: 'EMAIL', description: '', endpoint: 'a@b.test' } as const;
    // This user has read nothing yet, so the added channel stands alone in its list.
    const fresh = new User({ id: 71_001, type: 'PARTNER' });
    await fresh.addCommunicationChannel({ ...email });
    expect(fresh.communicationChannels).toMatchObject([email]);
    // A list of one must not pass for the whole list. Otherwise the next line would return it and
    // never ask the service, which has eight by now.
    expect(fresh.allChannels).toBeUndefined();
    expect(await fresh.fetchCommunicationChannels()).toHaveLength(8);
  });

  it('creates, changes and deletes a shared alert in the list that screens hold', async () => {
    // The list is taken once and never fetched again below, so each check on it proves that the
    // same array was changed in place.
    const shown = user.event_profiles;
    const body = { name: 'Slow', is_enabled: true, tag: 'BLUE', events: ['agent_speed_test'] };
    const { id } = await user.addEventProfile(body);
    await user.getEventProfile(id)?.disable();
    expect(shown?.at(-1)).toMatchObject({ ...body, id, is_enabled: false, channels: [] });
    // A reading from the service confirms that the alert was also switched off there, not just in
    // the list.
    await user.fetchEventProfiles(true);
    expect(shown?.at(-1)).toMatchObject({ ...body, is_enabled: false });

    // The first deletion fails once with 500 and must leave the alert in the list; the second goes
    // through and removes it.
    service.records.failures.push({ path: `/event-profile/${id}`, status: 500, times: 1 });
    await expect(user.deleteEventProfile(id)).rejects.toMatchObject({ status: 500 });
    expect(shown?.map((alert) => alert.id)).toContain(id);
    await user.deleteEventProfile(id);
    expect(shown?.map((alert) => alert.id)).not.toContain(id);
  });

  it('keeps what was changed of an alert while all were read', async () => {
    // The real way to the service is kept, since the stub below still sends each request on and
    // only holds back an answer.
    const ask = globalThis.fetch;
    let answer = () => {};
    let isAsked = false;
    const isSlow = new Promise<void>((resolve) => {
      answer = resolve;
    });
    vi.stubGlobal('fetch', async (url: string, request: RequestInit) => {
      // The request goes out at once and just its answer waits, so the list that arrives late can
      // still describe the alert as enabled.
      const answered = ask(url, request);
      // The change reads the alert too, and must not wait for this.
      if (request.method === 'GET' && !isAsked) {
        isAsked = true;
        await Promise.all([answered, isSlow]);
      }
      return answered;
    });
    // The reading is not awaited here: the alert is disabled while it is under way, and only then
    // is the old answer let through.
    const reading = user.fetchEventProfiles(true);
    await alertNamed('Site down')?.disable();
    answer();
    await reading;
    // The late list must not switch the alert on again.
    expect(alertNamed('Site down')?.is_enabled).toBe(false);
  });

  it('keeps a deletion that an older list of channels knows nothing of', async () => {
    const [first] = await user.fetchCommunicationChannels(true);
    const { fetch } = globalThis;
    let deliver = () => {};
    vi.stubGlobal('fetch', async (url: string, request: RequestInit) => {
      // The stub takes itself away at its first call, so only the reading is held back and the
      // deletion goes straight to the service.
      vi.stubGlobal('fetch', fetch);
      const answer = await fetch(url, request);
      await new Promise<void>((resolve) => {
        deliver = resolve;
      });
      return answer;
    });
    const reading = user.fetchCommunicationChannels(true);
    // Seeing the original fetch back in place shows that the reading has begun; deleting sooner
    // would not test an overlap.
    await waitFor(() => expect(globalThis.fetch).toBe(fetch));
    await user.deleteCommunicationChannel(first?.id ?? 0);
    deliver();
    await reading;
    // The held answer was fetched before the deletion and still lists the channel, which must not
    // come back.
    expect(user.getCommunicationChannel(first?.id ?? 0)).toBeUndefined();
  });

  it('has its alerts also while the channels are out of reach', async () => {
    // Fails the channels once. The alerts must come all the same, with an empty list of channels.
    service.records.failures.push({ path: '/communication-channel', status: 500, times: 1 });
    const fresh = new User({ id: 71_001, type: 'PARTNER' });
    const [alert] = (await fresh.fetchEventProfiles()) ?? [];
    expect([alert?.name, alert?.channels]).toEqual(['Site down', []]);
    await fresh.fetchCommunicationChannels();
    // The same alert object now finds its two channels, without the alerts being read again.
    expect(alert?.channels).toHaveLength(2);
  });

  it('leaves nothing in the store when an answer comes after the sign-out', async () => {
    service.records.failures.push({ path: '/communication-channel', delay: 30 });
    // Started while signed in and left open, so that its answer comes after the logout.
    const late = user.fetchCommunicationChannels(true);
    await inject('userService').logout();
    await late;
    const { user: account, orm } = store.getState();
    // Neither the current account nor a user row may be written back by the late answer.
    expect([account.current, orm.User.ids]).toEqual([null, []]);
  });
});

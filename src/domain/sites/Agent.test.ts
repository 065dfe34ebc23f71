/*
 * Checks sites at two levels. The first tests build an Agent from a bare record and look at
 * updates, icons and chats without signing in. The last group signs in to a sample service, opens
 * a site and compares what the agent, its devices and the store hold after requests succeed or
 * fail.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { store } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { inject } from '@/platform/injector';
import type { AgentRecord, SiteFeature } from '@/requests/sites/agentRecord';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { Agent } from './Agent';
import { activeChatOf } from './siteChat';

/**
 * The given record is spread last, so it can override each of these defaults.
 */
const site = (record: Partial<AgentRecord> = {}) =>
  new Agent({ id: 7, display_name: 'Clinic', status: { value: 'ONLINE' }, ...record });
/**
 * For example, booked('vpn') gives { limit: [{ name: 'vpn', value: 1 }] }.
 */
const booked = (...names: string[]): { limit: SiteFeature[] } => ({
  limit: names.map((name) => ({ name, value: 1 })),
});

describe('an update', () => {
  it('replaces names by nothing only when it is meant', () => {
    const nothing = { display_name: null as unknown as string };
    // With true as the second argument a null name is skipped; without it, null is written over
    // 'Clinic'.
    expect(site().updateAgentWith(nothing, true).display_name).toBe('Clinic');
    expect(site().updateAgentWith(nothing).display_name).toBeNull();
  });

  it('adds shared alerts to those that are there', () => {
    const agent = site({ event_profile_ids: [5, 3] });
    // 3 is there already, so only 8 is appended and the old order stays.
    expect(agent.updateAgentWith({ event_profile_ids_add: [3, 8] }).event_profile_ids).toEqual([
      5, 3, 8,
    ]);
  });

  it('takes no word about shared alerts for none, and refuses to remove one', async () => {
    const none = { event_profile_ids: null as unknown as number[] };
    // Null can arrive through the constructor or through an update, and both ways must end in an
    // empty list.
    for (const agent of [site(none), site({ event_profile_ids: [5] }).updateAgentWith(none)]) {
      expect(agent.getEventProfiles()).toEqual([]);
      // The guard throws inside an async method, so it shows as a rejection; the text need only be
      // part of the message.
      await expect(agent.removeEventProfile(5)).rejects.toThrow('no event profile for this agent');
    }
  });

  it.each([
    ['keeps the scans of a site that has them', booked('security'), { enabled: true }],
    ['forgets the scans of a site without them', booked('vpn'), undefined],
  ])('%s', (_, feature, scan) => {
    const settings = { periodical_tasks: { tcp_ports_scan: { enabled: true } } };
    // The update doesn't mention periodical_tasks, so a scan that is still there shows that
    // settings are merged and not replaced. Only the booked feature differs between the two rows.
    const agent = site({ feature, settings }).updateAgentWith({ settings: { rtd_scan: true } });
    expect(agent.settings?.periodical_tasks?.tcp_ports_scan).toEqual(scan);
    expect(agent.settings?.rtd_scan).toBe(true);
  });
});

// The first two rows differ in the box flag alone, which has to win over the platform.
it.each([
  ['the own box', { platform: 'raspberry', is_tarvex_box: true }, 'tarvex-box'],
  ['a computer of the same kind', { platform: 'raspberry' }, 'raspberry'],
  ['a network disk', { platform: 'syno' }, 'synology-logo'],
  ['an unknown machine', { platform: 'toaster' }, 'generic'],
])('%s has an icon', (_, record, icon) => expect(site(record).getPlatformIcon()).toBe(icon));

it('shows the latest chat about the site, and where it stands now', () => {
  const chat = { agent: { id: 7 }, status: 'PENDING' };
  const chats = [
    { agent: { id: 7 }, status: 'WAITING_CUSTOMER' },
    chat,
    { ...chat, agent: { id: 8 } },
  ];
  // Two chats belong to site 7, and the later one in the list is expected, as the very same
  // object.
  expect(activeChatOf(7, chats)).toBe(chat);
  chat.status = 'WAITING_OPERATOR';
  // The object was changed in place, so the flags must follow its present status and not the one
  // from the first call.
  expect(activeChatOf(7, chats)).toMatchObject({ isOnPending: false, isOnWaitingOperator: true });
  expect(activeChatOf(9, chats)).toEqual({ status: '' });
});

describe('an opened site', () => {
  const SITE = 107_001;
  let service: SampleService;
  let agent: Agent;

  beforeEach(async () => {
    service = await signInAs('owner', { sites: 3, devices: 20 });
    await inject('agentService').getAvailableAgents();
    // The current agent is read only after this load, which makes SITE the opened site.
    await inject('agentService').loadCurrentAgentResourcesProView({
      stateParams: { agentId: SITE },
    });
    agent = inject('agentService').getCurrentAgent() as Agent;
  });
  // Ends the session, so that each test signs in afresh.
  afterEach(() => inject('userService').logout());

  it('gets devices that its collector can not find', async () => {
    const outside = await agent.createExternalIPDevice({
      name: 'Web shop',
      type: 10,
      host: 'a.test',
    });
    const dummy = await agent.createDummyDevice({ name: 'Old hub', type: 3, location: 'Cellar' });

    const { getDevice } = inject('deviceService');
    expect(getDevice(outside.id)).toMatchObject({ isExternalIPDevice: true, isOnline: false });
    expect(getDevice(dummy.id)).toMatchObject({ isDummy: true, computed_location: 'Cellar' });
    // The dummy is missing here because only external devices are listed on the agent.
    expect(agent.externalIPs?.map(({ name }) => name)).toEqual(['Web shop']);

    await agent.deleteExternalIPDevice(outside.id);
    expect(getDevice(outside.id)).toBeUndefined();
    expect(agent.externalIPs).toEqual([]);
  });

  it('knows which shared alerts watch it and its devices', async () => {
    const [device] = inject('deviceService').data.devices;
    const records = [
      service.records.sites.get(SITE),
      service.records.devices.of(SITE).get(device?.id ?? 0),
    ];
    // The records are changed in the sample service directly, so the application can learn of
    // these ids only by fetching them.
    for (const record of records) if (record) record.event_profile_ids = [901, 902];
    await agent.fetchEventProfiles();
    await agent.fetchDeviceEventProfiles();
    expect(agent.event_profile_ids).toEqual([901, 902]);
    expect(device).toMatchObject({ event_profile_ids: [901, 902], is_alerted: true });

    await agent.removeEventProfile(901);
    expect(agent.event_profile_ids).toEqual([902]);
    // The removal must reach the store's row as well as the live agent.
    expect(agentsSelectors.selectById(store.getState(), SITE)?.eventProfileIds).toEqual([902]);

    // One entry has to fail both requests below, the fetch and the removal.
    service.records.failures.push({ path: '/event-profile', status: 503 });
    await expect(agent.fetchEventProfiles()).rejects.toThrow();
    await expect(agent.removeEventProfile(902)).rejects.toThrow();
    // 902 stays, since the ids change only after the service has answered.
    expect(agent.event_profile_ids).toEqual([902]);
  });
});

/*
 * Pins down how services are called by name: which arguments they take, what request goes out and
 * what comes back. Before each test a sample owner is signed in, a site is loaded and fetch is
 * wrapped, so that requests are noted and still answered. The table compares requests as text, and
 * the last test looks at answers and state.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '../../tests/support/allServices';
import { inject } from '@/platform/injector';
import { signInAs } from '../../tests/support/sampleSession';

const SITE = 107_001;
const AT = `71001/agent/${SITE}`;
let sent: string[];

beforeEach(async () => {
  await signInAs('owner', { sites: 2, devices: 3 });
  const sites = inject('agentService');
  await sites.getAvailableAgents();
  await sites.loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE } });
  sent = [];
  // Kept before the stub takes its place, as the stub passes requests on to it and would otherwise
  // call itself.
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', (url: string, init: RequestInit = {}) => {
    // Cuts off the address of the service, and "user/" only ahead of a digit: "user/71001/agent"
    // becomes "71001/agent", while "user/Ann" stays whole. An address without that beginning isn't
    // changed.
    const path = url.replace(/^.*-api\/v1\/(user\/(?=\d))?/, '');
    // Missing parts are dropped, so a request without method and body is noted as its path alone.
    sent.push([init.method, path, init.body].filter(Boolean).join(' '));
    return fetch(url, init);
  });
});

afterEach(() => inject('userService').logout());

/**
 * Spread into the expected bodies, which are compared as text, so the order of the keys counts as
 * well.
 */
const versions = { pp_version: '2-b', tc_version: '3-b' };
const utm = { source: 'tarvex', campaign: 'fair', medium: 'app' };

/** Features that are kept elsewhere call the services with these arguments. */
it.each<[string, () => unknown]>([
  [
    `POST user ${JSON.stringify({ name: 'ann@b.test', password: 'New-pass1', country: 'DE', ...versions, utm })}`,
    async () => {
      // A link may have named its campaign twice.
      const utmCampaign = ['fair', 'spring'] as unknown as string;
      // Of the two campaigns only the first, "fair", is expected in the request.
      inject('utmService').register({ utmSource: 'tarvex', utmCampaign, utmMedium: 'app' });
      const { createUser } = await inject('signupService');
      // The name goes in with a capital letter and is expected in small letters in the body.
      await createUser('Ann@b.test', 'New-pass1', 'DE', '2-b', '3-b');
    },
  ],
  [
    `PUT user/Ann ${JSON.stringify({ password: 'New-pass1', country: 'DE', ...versions })}`,
    async () => {
      const { activateUser } = await inject('signupService');
      await activateUser('Ann', 'code', 'New-pass1', { iso_code: 'DE' }, '2-b', '3-b');
    },
  ],
  [
    'partials/static/terms-conditions/3-b.html',
    () => inject('agreementManagementService').showAgreement(true, '3-b', 'TC'),
  ],
  [
    `GET ${AT}/tag`,
    () => {
      const address = `${inject('configService').getUrl()}user/:user_id/agent/:agent_id/tag/:tag`;
      const tags = inject('tvxResource')(address, { user_id: 71001 }, { all: {} }, {});
      // The site comes with the call and the user from the defaults; the tag isn't given, and the
      // address then ends at "/tag".
      return tags.all({ agent_id: SITE });
    },
  ],
  [
    `PUT ${AT}/tag {"name":"Wet"}`,
    () => {
      const address = `${inject('configService').getUrl()}user/:user_id/agent/:agent_id/tag/:tag`;
      const defaults = { user_id: 71001, agent_id: SITE };
      // No actions are handed over here, so set has to be there by itself and send a PUT.
      return inject('tvxResource')(address, defaults).set({ name: 'Wet' });
    },
  ],
  [
    `PUT ${AT}/timezone "Europe/Rome"`,
    async () => (await inject('detailsService')).saveTimeZone('Europe/Rome'),
  ],
  [
    `POST ${AT}/report/recipient {"email":"ann@b.test"}`,
    async () => (await inject('reportsService')).addReportRecipient('ann@b.test'),
  ],
  [
    `POST ${AT}/activity-log/note {"description":"Wet","timestamp":"2026-03-05T07:00:00Z"}`,
    async () => (await inject('reportsService')).createActivityNote('2026-03-05T07:00:00Z', 'Wet'),
  ],
  [
    `GET 71001/support/agent/${SITE}/status`,
    () => inject('agentService').getSupportAgentStatus(SITE),
  ],
  [
    `POST ${AT}/device/protocol/DUMMY {"name":"Old hub","type":3}`,
    () => inject('agentService').createDummyDevice({ name: 'Old hub', type: 3 }),
  ],
  [`GET ${AT}/settings`, () => inject('agentService').fetchPeriodicalRTD()],
  [`PUT ${AT}/alert-profile/1`, () => inject('alertService').updateAlertEvents(1)],
])('a call by name sends %s', async (request, call) => {
  // Only the request matters, so a rejected answer is ignored. A call that throws at once, without
  // a promise, still fails the test.
  await Promise.resolve(call()).catch(() => {});
  // A part of the noted text is enough: other requests may stand around it.
  expect(sent.join('\n')).toContain(request);
});

it('calls by name are answered as others expect it', async () => {
  const sites = inject('agentService');
  const { data } = await sites.getAvailableAgents();
  const settled = vi.fn();
  // Takes the site out of the answer but keeps it at hand, to show below that it had been there
  // before it became unknown.
  const { [SITE]: first, ...others } = data;
  await sites.setupAgents({ availableAgents: others, deferredPromise: { resolve: settled } });
  expect(settled).toHaveBeenCalledOnce();
  expect(sites.getAgent(SITE)).toBeUndefined();
  expect(first?.id).toBe(SITE);

  // The first site was taken out above, so the second of the two, 107002, is loaded.
  await sites.loadCurrentAgentResourcesProView({ stateParams: { agentId: SITE + 1 } });
  await sites.getAgentVigils();
  expect(sites.getCurrentAgent()?.getVigilCount()).toBeDefined();

  const devices = inject('deviceService');
  // While this is set, getDevices rejects; it has to be cleared again before the devices can be
  // loaded.
  devices.data.is_user_interacting = true;
  await expect(devices.getDevices()).rejects.toThrow('User is interacting');
  devices.data.is_user_interacting = false;
  await devices.getDevices();
  expect(() => devices.data.devices[0]?.setDeviceCapability(SITE + 1)).not.toThrow();

  const details = await (await inject('detailsService')).getCustomerDetail();
  expect(details.street_address).toMatch(/\w/);
  const { info } = await inject('netToolsService').fetchNetworkInfo();
  expect(info.local_network).toBeDefined();

  expect(inject('manufacturersService').getManufacturerSupportForVendor(null)).toBeNull();
  const regions = { EU: { tc_version: '3-b', pp_version: '2-b' } };
  expect(inject('agreementManagementService').getCurrentVersions('EU', regions)).toMatchObject({
    TC: { full: '3-b' },
  });
});

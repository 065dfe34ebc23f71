/*
 * Calls the site handlers as a signed-in deputy and compares what they send with short request
 * lines such as "GET 71001/agent/107001 15s". The setup signs in once, loads the sites and picks
 * the current one; before each test, keepRequests starts recording into sent and replies with
 * whatever answer builds at that moment. A test therefore sets answer first, then calls a handler,
 * then reads sent or the result. The user id that opens the path is part of what is checked: the
 * partner's for ordinary site requests, the deputy's for VPN requests and for a site shared with
 * the deputy personally.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { agentImportDataHandler } from '../integrations/agentImportDataHandler';
import {
  agentC2eHandler,
  c2eUsageHandler,
  rtdSessionHandler,
  vpnHandler,
} from './siteConnectionHandlers';
import { agentHandler } from './siteHandler';
import {
  agentGroupHandler,
  agentHistoryHandler,
  exportNetworkTopologyHandler,
} from './siteNetworkHandlers';
import {
  agentContactInfoHandler,
  agentCustomerHandler,
  agentRoleHandler,
} from './sitePeopleHandlers';
import {
  agentCapabilityHandler,
  agentFeatureHandler,
  agentSnmpCommunityHandler,
  agentSnmpDefaultCredentialsHandler,
  agentTagHandler,
  agentTimezoneHandler,
  agentVigilCountHandler,
  agentSettingsHandler as settings,
} from './siteSettingHandlers';

/**
 * Account ids as they open the request paths. The deputy is the one signed in, yet both ids turn
 * up in the expected lines, so swapping them changes what a row proves.
 */
const PARTNER = 71001;
const DEPUTY = 71002;
/** Of the partner, and one that was shared with the deputy personally. */
const SITE = 107_001;
/**
 * Known only after beforeAll has found it in the loaded sites. The table of requests below is
 * built while the tests are being collected, which is earlier, so its rows cannot use this id.
 */
let sharedSite: number;

/**
 * Assigned anew before each test, so that a test compares only its own requests.
 */
let sent: string[];
/**
 * Builds the reply to a request. It is a function because the body of a Response can be read only
 * once, so a shared object would fail on a second read.
 */
let answer: () => Response;

// The order counts: the sites are loaded for whoever is signed in, and data.agents is read only
// after that loading was awaited. Recording begins later, in beforeEach, so the requests made here
// do not show up in the expectations.
beforeAll(async () => {
  await signInAs('deputy');
  await inject('agentService').getAvailableAgents();
  const sites = Object.values(inject('agentService').data.agents);
  // The first site whose access right names the deputy as its target. If the sample had none, the
  // id would be 0, which belongs to no such site.
  sharedSite = sites.find(({ access_right }) => access_right?.target_user_id === DEPUTY)?.id ?? 0;
  inject('agentService').setCurrentAgentId(SITE);
});

beforeEach(() => {
  // Back to an empty object, so that a reply set by one test does not reach the next.
  answer = () => new Response('{}');
  // The arrow function looks answer up at the time of each request. Passing answer itself would
  // fix the reply to the one above, and a later assignment inside a test would have no effect.
  sent = keepRequests(() => answer());
});

/**
 * For rows whose handler reads an array; the default reply is an object.
 */
const list = () => new Response('[]');
/**
 * Path of the site in the partner's name, here 71001/agent/107001.
 */
const at = `${PARTNER}/agent/${SITE}`;

// A row holds the expected request, the call and, where the empty object will not do, a reply. The
// expected text is the method, the path with its query, the JSON body if there is one, and the
// timeout in seconds if the request has one: 15_000 milliseconds read "15s". Values that are not
// given must leave no trace: the time frame with three undefined arguments sends just from, to and
// type, and the empty write community is missing from its body.
it.each<[string, () => Promise<unknown>, (() => Response)?]>([
  [
    `POST ${PARTNER}/agent {"display_name":"a","mac_address":"b","platform":"Luxul","architecture":"arm","type":"LUXUL"}`,
    () => agentHandler.createAgent('a', 'b', 'Luxul', 'arm'),
  ],
  [
    `POST ${PARTNER}/agent {"display_name":"a","mac_address":"b"}`,
    () => agentHandler.createAgent('a', 'b'),
  ],
  [`GET ${at} 15s`, () => agentHandler.getAgent(SITE)],
  [`GET ${at}/status 15s`, () => agentHandler.getStatus(SITE)],
  [`GET ${at}/echo?text=hello 15s`, () => agentHandler.echoAgent(SITE, 'hello')],
  [`PUT ${at}/credentials {"password":"p"}`, () => agentHandler.resumeAgent(SITE, 'p')],

  [`GET ${at}/settings 15s`, () => settings.getAgentSettings(SITE)],
  [
    `PUT ${at}/settings/alert-level {"alert_level":"NONE","wake_up_timestamp":17} 15s`,
    () => settings.setAgentAlertLevel(SITE, 'NONE', 17),
  ],
  [
    `PUT ${at}/settings/auto-speed-test {"auto_speed_test":true} 15s`,
    () => settings.setAutoSpeedTest(SITE, true),
  ],
  [
    `PUT ${at}/settings/broadcast-discovery {"broadcast_discovery":false} 15s`,
    () => settings.setDeviceAutoDiscovery(SITE, false),
  ],
  [
    `PUT ${at}/settings/dhcp-device-discovery {"dhcp_device_discovery":true} 15s`,
    () => settings.setDeviceDhcpDiscovery(SITE, true),
  ],
  [
    `PUT ${at}/settings/vigils-hourly-frequency {"vigils_hourly_frequency":4} 15s`,
    () => settings.setVigilsFrequencySettings(SITE, 4),
  ],
  [
    `PUT ${at}/settings/rtd-scan {"rtd_scan":true} 15s`,
    () => settings.setPingRtdSetting(SITE, true),
  ],
  [
    `PUT ${at}/settings/speed-test-suite {"speed_test_suite":"ndt"} 15s`,
    () => settings.setSpeedTestSuite(SITE, 'ndt'),
  ],
  [
    `PUT ${at}/settings/speed-test-threshold {"speed_test_threshold":{"upload":5}} 15s`,
    () => settings.setSpeedTestThreshold(SITE, { upload: 5 }),
  ],
  [
    `PUT ${at}/settings/upnp-igd-scanner {"upnp_igd_scanner":false} 15s`,
    () => settings.setUpnpIGDScanner(SITE, false),
  ],

  [`GET ${at}/feature 15s`, () => agentFeatureHandler.getAgentFeatures(SITE), list],
  [`GET 5/agent/feature 15s`, () => agentFeatureHandler.getAgentsFeatures(5)],
  [`GET ${at}/capability 15s`, () => agentCapabilityHandler.fetchAgentCapabilities(SITE), list],
  [`GET ${at}/vigil-count 15s`, () => agentVigilCountHandler.getAgentVigils(SITE)],
  [`GET ${at}/tag`, () => agentTagHandler.getTags(SITE)],
  [`PUT ${at}/timezone "Asia/Tokyo"`, () => agentTimezoneHandler.setTimezone(SITE, 'Asia/Tokyo')],
  [
    `PUT ${at}/snmp-community {"read":"public"}`,
    () => agentSnmpCommunityHandler.setAgentCommunities(SITE, { read: 'public', write: '' }),
  ],
  [
    `PUT ${at}/default-snmp-credentials {"version":"V1"}`,
    () => agentSnmpDefaultCredentialsHandler.setSnmpDefaultCredentials(SITE, { version: 'V1' }),
  ],

  [`GET ${at}/history/network/event 15s`, () => agentHistoryHandler.getHistory(SITE), list],
  [
    `GET ${at}/history/network/event?from=1&to=2&type=agent 15s`,
    () =>
      agentHistoryHandler.getHistoryWithTimeFrame(
        SITE,
        1,
        2,
        undefined,
        undefined,
        undefined,
        'agent',
      ),
    list,
  ],
  [`GET ${at}/group`, () => agentGroupHandler.getGroups(SITE)],
  [
    `GET ${at}/group/3/history/network/event?next=b 15s`,
    () => agentGroupHandler.getGroupHistory(SITE, 3, 'b'),
    list,
  ],
  [
    `GET ${at}/network-topology/export/enriched`,
    () => exportNetworkTopologyHandler.exportNetworkTopology(SITE),
  ],

  [`GET ${at}/c2e`, () => agentC2eHandler.getLatestC2eConnections(SITE), list],
  [`GET ${at}/c2e/usage 15s`, () => c2eUsageHandler.getAgentC2eUsage(SITE)],
  [
    `POST ${at}/wss-session {"agent_id":${SITE}} 30s`,
    () => rtdSessionHandler.openRTDConnection(SITE),
  ],
  [`GET ${DEPUTY}/agent/${SITE}/vpn`, () => vpnHandler.getVpnList(SITE), list],
  [
    `POST ${DEPUTY}/agent/${SITE}/vpn {"public_ip":"192.0.2.1","authentication":"RSA","schema":"vpn","routing_policy":"global"}`,
    () => vpnHandler.createVpnTunnel(SITE, '192.0.2.1'),
  ],
  [`DELETE ${DEPUTY}/agent/${SITE}/vpn/8`, () => vpnHandler.closeVpnTunnel(SITE, 8)],

  [`GET ${at}/customer 15s`, () => agentCustomerHandler.getAgentCustomer(SITE), list],
  [
    `POST ${at}/customer {"name":"ada@home.test","details":{"phone":"1","display_name":"Ada","location":""}}`,
    () =>
      agentCustomerHandler.setAgentCustomer(SITE, {
        email: 'Ada@Home.test',
        phone: '1',
        name: 'Ada',
      }),
  ],
  [`DELETE ${at}/customer/4`, () => agentCustomerHandler.revokeAgentCustomer(SITE, 4)],
  [`GET ${at}/contact-info`, () => agentContactInfoHandler.getContactInfo(SITE)],
  [
    `PUT ${at}/contact-info/selected {"contact_info_id":6}`,
    () => agentContactInfoHandler.setContactInfo(SITE, 6),
  ],
  [
    `PUT ${at}/import-data/dtools {"Id":"7","Items":[]} 15s`,
    () => agentImportDataHandler.importDataFromDtools(SITE, { Id: '7', Items: [] }),
  ],
  [`GET ${at}/role 15s`, () => agentRoleHandler.getAgentRole(SITE), list],
  [
    `PUT ${at}/role/keeper {"user":"ada"}`,
    () => agentRoleHandler.setAgentRole(SITE, { role: 'keeper', user: 'ada' }),
  ],
  [`DELETE ${at}/role/keeper`, () => agentRoleHandler.removeAgentRole(SITE, { role: 'keeper' })],
])('sends %s', async (request, call, answers = answer) => {
  // The default of the third parameter is evaluated when the test runs, after beforeEach, so a row
  // without a reply of its own gets the fresh empty object. The assignment has to come before the
  // call.
  answer = answers;
  await call();
  // Comparing the whole array also catches a second request that nobody expected.
  expect(sent).toEqual([request]);
});

// The path opens with 71002 here, whereas the same call for the ordinary site opens with 71001:
// the user id depends on which site is asked about.
it('asks in the own name about a site that was shared personally', async () => {
  await agentHandler.getAgent(sharedSite);
  expect(sent).toEqual([`GET ${DEPUTY}/agent/${sharedSite} 15s`]);
});

// Rejecting is not enough, since a request could have left before the error; the empty list at the
// end rules that out. A path cut short at a missing id would name the whole collection instead of
// one entry.
it('sends nothing without a site, nor without the customer to remove', async () => {
  // The cast gets undefined past the compiler, to stand for an id that is missing at run time.
  const missing = undefined as unknown as number;
  await expect(agentHandler.getAgent(missing)).rejects.toThrow();
  await expect(agentCustomerHandler.revokeAgentCustomer(SITE, missing)).rejects.toThrow();
  await expect(vpnHandler.closeVpnTunnel(SITE, '')).rejects.toThrow();
  expect(sent).toEqual([]);
});

// The body of the reply is empty, so both values can come only from the headers.
it('tells where a new site is, and the credentials of its collector', async () => {
  const headers = { Location: '/agent/8', 'mqtt-credentials': 'secret' };
  answer = () => new Response('', { headers });
  expect(await agentHandler.createAgent('a', 'b')).toEqual({
    location: '/agent/8',
    mqtt_credentials: 'secret',
  });
});

// The service's clock is set one hour ahead of the local one, and the last change lies one minute
// back by local time. By the service's clock that makes 61 minutes, and the date returned must lie
// 61 minutes back by the local clock.
it('works out by the clock of the service when an offline site was last seen', async () => {
  const headers = { Date: new Date(Date.now() + 3_600_000).toUTCString() };
  const last_change = new Date(Date.now() - 60_000).toISOString();
  answer = () => Response.json({ status: 'offline', last_change }, { headers });
  const { last_seen_date } = await agentHandler.getStatus(SITE);
  // With 0 digits the comparison allows just under half a minute either way, which covers the
  // milliseconds that the Date header drops and the time the call takes. A missing date counts as
  // 1970 and fails.
  expect((Date.now() - (last_seen_date?.getTime() ?? 0)) / 60_000).toBeCloseTo(61, 0);

  // An online site gets no last seen date, even though the reply has the same last change and the
  // same Date header.
  answer = () => Response.json({ status: 'online', last_change }, { headers });
  expect(await agentHandler.getStatus(SITE)).toEqual({ status: 'online', last_change });
});

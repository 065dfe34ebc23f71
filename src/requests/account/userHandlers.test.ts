/*
 * Checks which requests the account and alert handlers send, and how they read the answers. A
 * deputy is signed in once for the whole suite; before each test the list of sent requests and the
 * prepared answer start afresh. Most cases are rows of a table that compare one call with one line
 * of text, and those lines also show whose id a path carries. The separate tests cover refused
 * deletions, ids of created records, the bytes of a logo and the values of features.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import {
  communicationChannelHandler,
  eventProfileHandler,
  userAlertLevelHandler,
} from '../alerts/alertingHandlers';
import {
  agentEventProfileBindingHandler,
  deviceEventProfileBindingHandler,
  eventProfileChannelHandler,
} from '../alerts/sharedAlertBindings';
import { externalIntegrationHandler } from '../integrations/externalIntegrationHandler';
import {
  supportTeamHandler,
  userBIInfoHandler,
  userMarketplaceHandler,
  userMembershipHandler,
  userReportsHandler,
  userRoleHandler,
  userTrackingVisitHandler,
} from './accountHandlers';
import { userCustomizationHandler } from './userCustomizationHandler';
import { userGroupHandler } from './userGroupHandler';
import {
  rulesPresentationHandler,
  userAliasHandler,
  userFeatureHandler,
  userHandler,
  userProfileHandler,
} from './userHandlers';

/**
 * The deputy acts for the partner, so a path with this id shows that a resource defaults to the
 * acting user, and one with `DEPUTY` that it defaults to the person's own id.
 */
const PARTNER = 71001;
const DEPUTY = 71002;

let sent: string[];
let answer: () => Response;

beforeAll(() => signInAs('deputy'));

// `keepRequests` gets a function that looks up `answer` when it is called, so a test can assign
// another answer afterwards and still have it used.
beforeEach(() => {
  answer = () => new Response('{}');
  sent = keepRequests(() => answer());
});

/**
 * Builds a new response at each call, because the body of a `Response` can be read only once.
 */
const list = () => new Response('[]');
const alert = { name: 'a', is_enabled: true, tag: 'RED', events: [] };
/**
 * `as const` keeps `type` as the literal 'EMAIL'; widened to string, it would not fit the
 * channel's type.
 */
const channel = { type: 'EMAIL', description: 'a', endpoint: 'a@b.test' } as const;
/**
 * Months count from zero in `Date`, so these are 5 March and 12 April. The report row expects them
 * as `2024-3-5` and `2024-4-12`, without padding.
 */
const march = { min: new Date(2024, 2, 5), max: new Date(2024, 3, 12) };

// Each row gives the expected request, the call and, where `{}` won't do, the answer. A request
// reads as method, path after the user prefix, body and timeout; a row without a time at its end
// expects none of its own. Handlers that read lists need `list`, since an object is not a list.
it.each<[string, () => Promise<unknown>, (() => Response)?]>([
  [`GET ${PARTNER}/rules/presentation 15s`, rulesPresentationHandler.getPresentationRules],
  [`GET ${PARTNER}/profile 15s`, userProfileHandler.getUserProfile],
  [`GET ${PARTNER}/membership`, userMembershipHandler.getMembership],
  [`GET ${PARTNER}/marketplace`, userMarketplaceHandler.get],
  [`GET ${PARTNER}/bi/info`, userBIInfoHandler.getUserBIInfo],
  [`GET ${PARTNER}/support-team`, supportTeamHandler.getSupportTeams, list],
  [`GET ${PARTNER}/documentation-system`, externalIntegrationHandler.getConnectedServices, list],
  [
    `GET ${PARTNER}/role/keeper/candidate`,
    () => userRoleHandler.getUserRoleCandidates({ role: 'keeper' }),
    list,
  ],
  [`GET ${PARTNER}/report/visits`, () => userReportsHandler.getReport('visits'), list],
  [
    `GET ${PARTNER}/report/visits?end-date=2024-4-12&start-date=2024-3-5`,
    () => userReportsHandler.getReport('visits', march),
    list,
  ],
  [`GET ${PARTNER}/customization/gui 15s`, userCustomizationHandler.getGuiCustomization],
  [
    `PUT ${PARTNER}/customization/gui {"logo_url":""} 15s`,
    () => userCustomizationHandler.setGuiCustomization({ logo_url: '' }),
  ],
  [`GET ${PARTNER}/group`, userGroupHandler.getGroups],
  [`POST ${PARTNER}/group {"name":"a"}`, () => userGroupHandler.createGroup('a')],
  [`PUT ${PARTNER}/group/7 {"name":"b"}`, () => userGroupHandler.updateGroup('7', { name: 'b' })],
  [`DELETE ${PARTNER}/group/7`, () => userGroupHandler.deleteGroup('7')],

  // What belongs to the person who signed in, whoever they act for.
  [`GET ${DEPUTY}/alias 15s`, userAliasHandler.getUserAlias, list],
  [
    `PUT ${DEPUTY}/tracking/visit {"target":"a"} 15s`,
    () => userTrackingVisitHandler.trackVisit('a'),
  ],
  [
    `PUT ${DEPUTY}/alert/level {"level":"NONE"} 20s`,
    () => userAlertLevelHandler.setAlertLevel('NONE'),
  ],
  ['GET 9?show_details=1', () => userHandler.getUser(9, true)],
  ['GET 9', () => userHandler.getUser(9)],

  [
    `GET ${PARTNER}/communication-channel`,
    communicationChannelHandler.getCommunicationChannelList,
    list,
  ],
  [
    `POST ${PARTNER}/communication-channel ${JSON.stringify(channel)}`,
    () => communicationChannelHandler.createCommunicationChannel(channel),
  ],
  [
    `PUT ${PARTNER}/communication-channel/3 ${JSON.stringify(channel)}`,
    () => communicationChannelHandler.updateCommunicationChannel(3, channel),
  ],
  [
    `DELETE ${PARTNER}/communication-channel/3`,
    () => communicationChannelHandler.deleteCommunicationChannel(3),
  ],
  [`GET ${PARTNER}/event-profile`, eventProfileHandler.getEventProfiles, list],
  [
    `POST ${PARTNER}/event-profile ${JSON.stringify(alert)}`,
    () => eventProfileHandler.createEventProfile(alert),
  ],
  [
    `PUT ${PARTNER}/event-profile/3 ${JSON.stringify(alert)} 20s`,
    () => eventProfileHandler.updateEventProfile(3, alert),
  ],
  [`DELETE ${PARTNER}/event-profile/3`, () => eventProfileHandler.deleteEventProfile(3)],
  [
    `POST ${PARTNER}/event-profile/3/channel/4 {}`,
    () => eventProfileChannelHandler.connectChannel(3, 4),
  ],
  [
    `DELETE ${PARTNER}/event-profile/3/channel/4`,
    () => eventProfileChannelHandler.deleteChannel(3, 4),
  ],

  [
    `GET ${PARTNER}/event-profile/binding/agent/5`,
    () => agentEventProfileBindingHandler.getAllEventProfiles(5),
    list,
  ],
  [
    `POST ${PARTNER}/event-profile/3/binding/agent/5`,
    () => agentEventProfileBindingHandler.setEventProfile(3, 5),
  ],
  [
    `DELETE ${PARTNER}/event-profile/3/binding/agent/5`,
    () => agentEventProfileBindingHandler.removeEventProfile(3, 5),
  ],
  [
    `GET ${PARTNER}/event-profile/binding/agent/5/device`,
    () => deviceEventProfileBindingHandler.getAllEventProfiles(5),
    list,
  ],
  [
    `POST ${PARTNER}/event-profile/3/binding/agent/5/device/6`,
    () => deviceEventProfileBindingHandler.setEventProfile(3, 5, 6),
  ],
  [
    `DELETE ${PARTNER}/event-profile/3/binding/agent/5/device/6`,
    () => deviceEventProfileBindingHandler.removeEventProfile(3, 5, 6),
  ],
])('%s', async (request, call, answers = answer) => {
  // The default of `answers` is evaluated when the test runs, after `beforeEach`, so rows without
  // an answer get `{}`. It has to be assigned before the call.
  answer = answers;
  await call();
  // Compares the whole list, so a second, unexpected request fails the test as well.
  expect(sent).toEqual([request]);
});

/**
 * Stands for an id that is absent at run time although the types promise a number.
 */
const missing = undefined as unknown as number;

// A path parameter that is empty or climbs upwards could address more than was meant:
// `user/71001/group/..` resolves to the user itself. Such a call has to reject.
it.each<[string, () => Promise<unknown>]>([
  ['channel', () => communicationChannelHandler.deleteCommunicationChannel(missing)],
  ['shared alert', () => eventProfileHandler.deleteEventProfile(missing)],
  ['group', () => userGroupHandler.deleteGroup('')],
  ['way out of the path', () => userGroupHandler.deleteGroup('..')],
])('deletes nothing without a %s', async (_, call) => {
  await expect(call()).rejects.toThrow();
  // The rejection alone would not show that nothing went out, so the list is checked too.
  expect(sent).toEqual([]);
});

it('tells the id of what was created', async () => {
  // The body "ok" is not JSON, so the id can come only from the last part of `Location`, here as
  // the number 17.
  answer = () => new Response('ok', { headers: { Location: '/user/7/anything/17' } });
  expect(await communicationChannelHandler.createCommunicationChannel(channel)).toEqual({ id: 17 });
  // A doubled slash must not disturb the reading, and "0e17" must stay text, since as a number it
  // would be 0.
  answer = () => new Response('{"name":"a"}', { headers: { Location: '/user/7/group//0e17' } });
  expect(await userGroupHandler.createGroup('a')).toEqual({ name: 'a', groupId: '0e17' });
  // A body that is not a record adds no fields, which leaves the id alone.
  answer = () => new Response('created', { headers: { Location: '/user/7/group/18' } });
  expect(await userGroupHandler.createGroup('a')).toEqual({ groupId: '18' });
});

it('sends a logo as the picture itself', async () => {
  const bodies: RequestInit[] = [];
  // Keeps the `init` objects themselves, because the header and the bytes of the body are examined
  // below.
  vi.stubGlobal('fetch', async (_url: string, init: RequestInit) => {
    bodies.push(init);
    return new Response('{"logo_url":"https://cdn.test/logo"}');
  });
  const answered = await userCustomizationHandler.setCompanyLogo('data:image/png;base64,iVBORw==');
  expect(answered).toEqual({ logo_url: 'https://cdn.test/logo' });

  // Had nothing been sent, the empty object would make the check of the content type fail instead
  // of the destructuring.
  const { headers, body } = bodies[0] ?? {};
  expect(new Headers(headers).get('Content-Type')).toBe('image/png');
  // Wrapping the body in a `Response` gives its bytes whatever kind of body it is.
  const bytes = new Uint8Array(await new Response(body).arrayBuffer());
  // These four bytes are what `iVBORw==` decodes to, the start of the PNG signature; base64 text
  // sent as it stands would give other bytes.
  expect([...bytes]).toEqual([0x89, 0x50, 0x4e, 0x47]);
});

it('keeps the value of every feature, and lets people in without one', async () => {
  // A feature that is null ends up as undefined, and `toEqual` ignores undefined properties, so
  // `odd` is not in the expected object.
  answer = () => new Response('{"merge_devices":{"value":true},"limit":{"value":3},"odd":null}');
  const features = await userFeatureHandler.getUserFeatures();
  expect(features).toEqual({ merge_devices: true, limit: 3 });
  expect(sent).toEqual([`GET ${PARTNER}/feature?platform=WEB&version=5.04.0`]);
});

/*
 * Checks which user id stands for the account in requests, first with the selector on small
 * handmade states and then in the paths that are really sent. The table varies who is signed in
 * and what the state says about site 5. The last test signs in as a deputy and offers it one site,
 * to see that requests follow the same rule.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { agentEventProfileBindingHandler } from '@/requests/alerts/sharedAlertBindings';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import type { RootState } from '../core/store';
import { store } from '../core/store';
import { notUsableAgentActions } from '../organizations/notUsableAgentTables';
import { selectCurrentPartnerUserId } from './userSelectors';

afterEach(() => vi.unstubAllGlobals());

/**
 * The deputy's own id and its partner's differ, so the expected number, 12 or 7, tells whose
 * resources are used.
 */
const DEPUTY = { id: 12, type: 'DEPUTY', partner_id: 7 } as const;
const DIRECTOR = { id: 12, type: 'DIRECTOR', partner_id: 7 } as const;

type Access = { status: string; targetUserId: number };
/**
 * Puts site 5 among the sites already there, while offeredTo puts it among the requests that are
 * still open.
 */
const inSites = (accessRight: Access) => ({ agents: { entities: { 5: { accessRight } } } });
const offeredTo = (target_user_id: number) => ({
  orm: { CollaborationRequest: { entities: { 5: { accessRight: { target_user_id } } } } },
});
const granted = (targetUserId: number) => inSites({ status: 'GRANTED', targetUserId });

// The last two columns are the site asked for and the expected id. A grant counts only when it
// names the deputy itself, and a site already there outweighs an old offer: with OWNED by 7 and an
// offer to 12 the answer is 7.
it.each<[string, object, object, site: number | undefined, acting: number | undefined]>([
  ['a deputy on the account', DEPUTY, {}, undefined, 7],
  ["a deputy on the partner's site", DEPUTY, inSites({ status: 'OWNED', targetUserId: 7 }), 5, 7],
  ['a deputy on a site granted to the partner', DEPUTY, granted(7), 5, 7],
  ['a deputy on a site granted to it', DEPUTY, granted(12), 5, 12],
  ['a deputy on the account, with such a site', DEPUTY, granted(12), undefined, 7],
  ['a deputy on a site offered to it', DEPUTY, offeredTo(12), 5, 12],
  ['a deputy on a site offered to the partner', DEPUTY, offeredTo(7), 5, 7],
  [
    'a deputy on a site that is there already, with an old offer',
    DEPUTY,
    { ...offeredTo(12), ...inSites({ status: 'OWNED', targetUserId: 7 }) },
    5,
    7,
  ],
  ['a deputy on a site that is not known', DEPUTY, granted(12), 6, 7],
  ['a director on the account', DIRECTOR, {}, undefined, 12],
  ['a director on a site granted to another', DIRECTOR, granted(7), 5, 12],
  ['nobody', {}, offeredTo(12), 5, undefined],
])('%s', (_, current, tables, siteId, acting) => {
  // A table that a row does not name is missing altogether, so the selector is also tried without
  // agents or orm.
  const state = { user: { current }, ...tables } as unknown as RootState;
  expect(selectCurrentPartnerUserId(state, siteId)).toBe(acting);
});

it('is what requests carry', async () => {
  await signInAs('deputy');
  const access_right = { status: 'PROPOSED', target_user_id: 71_002 };
  store.dispatch(
    notUsableAgentActions.COLLABORATION_REQUESTS_LOADED([
      { id: 5, display_name: 'Offered', access_right },
    ]),
  );
  // Every request is answered with an empty list, since only its method and path matter here.
  const sent = keepRequests(() => new Response('[]'));
  await agentEventProfileBindingHandler.getAllEventProfiles(5);
  await agentEventProfileBindingHandler.getAllEventProfiles(6);
  expect(sent).toEqual([
    'GET 71002/event-profile/binding/agent/5',
    'GET 71001/event-profile/binding/agent/6',
  ]);
  // Without a site the deputy acts as its partner, despite the offer for site 5.
  expect(inject('userService').getRequestId(null)).toBe(71_001);
});

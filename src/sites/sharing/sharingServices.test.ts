/*
 * Checks the collaboration, manufacturer and team services without any screen, against the sample
 * service or against canned answers. Before each test a deputy is signed in and the sites are
 * read. The tests then call the services and look at the data these keep, or at the requests they
 * have sent.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';

const SITE = 107_001;
const PARTNER = 71_001;
let service: SampleService;

beforeEach(async () => {
  service = await signInAs('deputy', { sites: 1 });
  await inject('agentService').getAvailableAgents();
});

it('lists makers apart from guests, and keeps the guests when they cannot be read again', async () => {
  const { data, getGuestList } = inject('collaborationService');
  await getGuestList(SITE);
  // A function, so each call reads the present counts.
  const counts = () => [data.proposedCount, data.grantedCount];
  expect(data.manufacturerSupport.map(({ user }) => user.type)).toEqual([
    'MANUFACTURER',
    'MANUFACTURER',
  ]);
  expect(counts()).toEqual([1, 2]);

  service.records.failures.push({ path: '/agent/access', status: 500 });
  // A failed reading sets both counts to 0, yet the four entries of the guest list stay.
  await expect(getGuestList(SITE)).rejects.toThrow('Ordered failure');
  expect(counts()).toEqual([0, 0]);
  expect(data.guestList).toHaveLength(4);
});

it('a list that was asked for before an invitation does not undo it', async () => {
  const { data, getGuestList, inviteGuest } = inject('collaborationService');
  const askService = globalThis.fetch;
  let letIn = () => {};
  const isInvited = new Promise<void>((resolve) => {
    letIn = resolve;
  });
  // Fetches the answer at once but hands it over only after letIn(). The list is thus as it was
  // before the invitation, though it arrives afterwards.
  const answerLate = vi.fn(async (...args: Parameters<typeof fetch>) => {
    const answer = await askService(...args);
    await isInvited;
    return answer;
  });
  vi.stubGlobal('fetch', answerLate);
  const reading = getGuestList(SITE);
  // The reading must have called the slow fetch before the usual one is put back; otherwise its
  // answer would not be held up.
  await vi.waitFor(() => expect(answerLate).toHaveBeenCalled());
  vi.stubGlobal('fetch', askService);
  await inviteGuest('newcomer@sample.test', SITE);
  letIn();
  await reading;
  // The late list doesn't have the newcomer, who must be kept all the same.
  expect(data.guestList.map(({ user }) => user.name)).toContain('newcomer@sample.test');
});

it('finds the support of a maker by the name that a device gives it', async () => {
  const { data, fetchManufacturers, getManufacturerSupportForVendor } =
    inject('manufacturersService');
  await fetchManufacturers(SITE);
  // The space at the end is trimmed before the names are compared.
  expect(getManufacturerSupportForVendor('Axis ')?.user?.name).toBe('support@axis.test');
  expect(getManufacturerSupportForVendor()).toBeNull();
  // Without an entry, -1 finds no manufacturer and the check below fails.
  const place = data.supportedManufacturers['support@axis.test'] ?? -1;
  expect(data.manufacturers[place]).toMatchObject({ name: 'Axis', collaboration: false });
});

it('knows who of a team may work on a site', async () => {
  const team = inject('teamService');
  await Promise.all([team.getTeamMembers(), team.getAssociatedAgents()]);
  const names = (users: { name?: string }[]) => users.map(({ name }) => name);
  expect(names(team.data.deputies)).toContain('deputy@sample.test');
  expect(names(team.data.minions)).toEqual(['minion@sample.test', 'locked@sample.test']);

  const [minion, locked] = team.data.minions;
  // Sites are listed in two shapes, as a text or as an object with an id. Only the first member
  // has this site; the second has site 7 and must be left out.
  team.data.user_access = [
    { id: minion?.id ?? 0, agent: [String(SITE)] },
    { id: locked?.id ?? 0, agent: [{ id: 7 }] },
  ];
  expect(names(team.minionsOf(SITE))).toEqual(['minion@sample.test']);
});

it('changes the team of the partner for whom a deputy acts', async () => {
  const team = inject('teamService');
  // The body of the canned answer is empty, so the id 9 expected below can only come from the
  // Location header.
  const sent = keepRequests(() => new Response('{}', { headers: { Location: '/team-member/9' } }));
  const member = {
    email: 'Ida@Sample.test',
    password: 'a',
    name: 'Ida',
    phone: '1',
    type: 'MINION',
  } as const;
  expect(await team.addTeamMember(member)).toMatchObject({ id: 9 });
  await team.removeTeamMember({ id: 9 });
  await team.assignPermission({ id: 9 }, 'vpn');
  await team.revokePermission({ id: 9 }, 'vpn');
  await team.assignAgent(9, SITE);
  await team.revokeAgent(9, SITE);
  await inject('collaborationService').acceptInvitation(SITE, 5);
  await inject('collaborationService').rejectOrLeaveInvitation(SITE, 5);
  // The team is addressed under the partner's id, not under the deputy's own.
  const at = `${PARTNER}/team-member`;
  expect(sent).toEqual([
    `POST ${at} {"name":"ida@sample.test","password":"a","details":{"display_name":"Ida","phone":"1"},"type":"MINION"}`,
    `DELETE ${at}/9`,
    `POST ${at}/9/permission/vpn {}`,
    `DELETE ${at}/9/permission/vpn`,
    `POST ${at}/user-access/9/agent/${SITE} {}`,
    `DELETE ${at}/user-access/9/agent/${SITE}`,
    `PUT 5/agent/${SITE}/access_right {"status":"GRANTED"}`,
    `DELETE 5/agent/${SITE}/access_right`,
  ]);
});

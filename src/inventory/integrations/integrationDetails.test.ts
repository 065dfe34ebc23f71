/*
 * Checks under which user id the two documentation requests are sent while a deputy is signed in:
 * 71_002 for a site that was granted, 71_001 for an owned one.
 */
import { expect, it } from 'vitest';
import { fetchAgents } from '@/sites/siteLoading';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { documentationOrganization } from './integrationDetails';

it('a deputy asks in its own name whose documentation a site belongs to that was given to it', async () => {
  const { records } = await signInAs('deputy');
  await fetchAgents();
  const siteOf = (userId: number, status: string) =>
    [...records.sites.values()].find(
      ({ access_right }) =>
        access_right.target_user_id === userId && access_right.status === status,
    )?.id ?? 0;
  const { signal } = new AbortController();
  for (const [user, site] of [
    [71_002, siteOf(71_002, 'GRANTED')],
    [71_001, siteOf(71_001, 'OWNED')],
  ] as const) {
    // The replies are handed out from the front, the bindings first and the organization second.
    // The association has to name this very site, otherwise the question ends with null after one
    // request.
    const answers = [[{ uid: 'o1', association: [{ agent_id: site }] }], { name: 'Harbour' }];
    const sent = keepRequests(() => Response.json(answers.shift()));
    expect(await documentationOrganization(site, 'SYNCROMSP_DOC').ask(signal)).toBe('Harbour');
    const ofSystem = `GET ${user}/documentation-system/syncromsp-doc`;
    expect(sent).toEqual([`${ofSystem}/agent/organization`, `${ofSystem}/organization/o1`]);
  }
});

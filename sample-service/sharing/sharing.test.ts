/*
 * Plays owner and guest of one site against the same service. The guest is refused, invited,
 * accepts, changes something and leaves, and after the steps the test looks at what one side or
 * the other sees.
 */
import { expect, it } from 'vitest';
import { askAs } from '../core/askAs';
import { createSampleService } from '../service';

it('lets a guest in from the invitation until the guest leaves', async () => {
  const service = createSampleService({ sites: 2, isCalm: true });
  const owner = await askAs(service, 'owner');
  const guest = await askAs(service, 'newcomer');
  // The licence id is the site id plus 400,000, so 507001 belongs to site 107001.
  const accesses = '71001/licence/507001/agent/access';
  const site = '71005/agent/107001';
  const listed = async () => Object.values((await guest('71005/overview')).body.agent);
  const guests = async () =>
    (await owner(accesses)).body.map(
      ({ user, status }: { user: { name: string }; status: string }) => `${user.name} ${status}`,
    );

  expect((await guest(site)).status).toBe(403);
  // No status is sent, so the invitation starts as PROPOSED and has to be accepted.
  await owner(accesses, { body: { user_name: 'newcomer@sample.test' } });
  const offered = { status: 'PROPOSED', target_user_id: 71_005 };
  expect(await listed()).toMatchObject([{ id: 107_001, access_right: offered }]);

  await guest(`${site}/access_right`, { method: 'PUT', body: { status: 'GRANTED' } });
  expect(await guests()).toContain('newcomer@sample.test GRANTED');
  // The guest's view passes the change on to the one shared site, where the owner finds it.
  await guest(`${site}/timezone`, { method: 'PUT', body: 'Asia/Tokyo' });
  expect((await owner('71001/agent/107001')).body.timezone).toBe('Asia/Tokyo');

  await guest(`${site}/access_right`, { method: 'DELETE' });
  // Leaving an accepted access gives TERMINATED; declining an open offer would give REJECTED.
  expect(await guests()).toContain('newcomer@sample.test TERMINATED');
  expect(await listed()).toEqual([]);
});

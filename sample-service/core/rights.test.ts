/*
 * Checks which status a person gets for a path, through the lookups of user, site and device in
 * turn. Each row signs in anew, on a service that all rows share.
 */
import { expect, test } from 'vitest';
import { createSampleService } from '../service';
import { askAs } from './askAs';

const service = createSampleService();
const [sharedWithDeputy] = [...service.records.sites.values()]
  .filter(({ access_right }) => access_right.target_user_id === 71002)
  .map(({ id }) => id);

// Site 107001 is closed to the deputy under 71002, yet its vpn and alerts are open there, because
// those paths also try the partner's access. Device 20001 is sought within the named site, hence
// the 404 under 107002.
test.each([
  ['owner', '71001/agent/107001', 200],
  ['owner', '71002', 403],
  ['owner', `71001/agent/${sharedWithDeputy}`, 403],
  ['owner', '71001/agent/1', 404],
  ['owner', '71001/agent/107002/device/20001', 404],
  ['owner', '71001/nonsense', 404],
  ['deputy', '71001/agent/107001', 200],
  ['deputy', '71002/agent/107001', 403],
  ['deputy', '71002/agent/107001/vpn', 200],
  ['deputy', '71002/agent/107001/alert', 200],
  ['deputy', '71002/agent/107001/alert-profile', 200],
  ['deputy', '71002/agent/107001/device/20001/history/network/event', 200],
  ['newcomer', '71005/agent/107001/vpn', 403],
  ['deputy', `71002/agent/${sharedWithDeputy}`, 200],
  ['newcomer', '71005/agent/107001', 403],
])('%s asking for %s gets %i', async (name, path, status) => {
  const answer = await (await askAs(service, name))(path);
  expect(answer.status).toBe(status);
  if (status !== 200) expect(answer.body.error.code).toBeTruthy();
});

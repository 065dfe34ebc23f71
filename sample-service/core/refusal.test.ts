/*
 * Checks which requests the service takes and which it refuses, by status alone. Rows that pass
 * stand beside near misses: an unknown path gives 404, a field or value that doesn't belong gives
 * 400.
 */
import { expect, test } from 'vitest';
import { createSampleService } from '../service';
import { askAs } from './askAs';

/**
 * The rows share this one service, so what an earlier row changes is still there for later ones.
 */
const service = createSampleService({ sites: 1 });
const SITE = '71001/agent/107001';
/**
 * Both query rows send this same text; only the operationName differs, and the one that the query
 * doesn't define is refused.
 */
const QUERY = 'query sites { agents { hits_count } }';

test.each<[string, string, string, object, number]>([
  ['a setting', 'PUT', `${SITE}/settings/rtd-scan`, { rtd_scan: true }, 204],
  ['an unknown setting', 'PUT', `${SITE}/settings/rtd`, { rtd_scan: true }, 404],
  ['the field of another one', 'PUT', `${SITE}/settings/rtd-scan`, { alert_level: 'ALL' }, 400],
  [
    'a connection',
    'POST',
    `${SITE}/device/20001/c2e`,
    { schema: 'rtsp', authentication: 'RSA' },
    201,
  ],
  ['one in other words', 'POST', `${SITE}/device/20001/c2e`, { protocol: 'ssh', port: 22 }, 400],
  ['an edited device', 'PUT', `${SITE}/device/20001`, { custom_name: 'Till', user_type: 4 }, 200],
  ['what nobody may edit', 'PUT', `${SITE}/device/20001`, { status: 'ONLINE' }, 400],
  ['nonsense', 'PUT', `${SITE}/device/20001`, { importance: 'HUGE' }, 400],
  ['nonsense inside', 'PUT', `${SITE}/device/20001`, { details: { auto_wol: 1 } }, 400],
  ['patience', 'PUT', `${SITE}/device/20001/grace-period`, { grace_period: 120 }, 204],
  ['no time', 'PUT', `${SITE}/device/20001/grace-period`, { grace_period: 'long' }, 400],
  ['no switch', 'PUT', `${SITE}/device/20001/custom-offline`, { has_custom_offline: 'yes' }, 400],
  ['a query', 'POST', '71001/graphql', { query: QUERY, operationName: 'sites' }, 200],
  ['one under a label', 'POST', '71001/graphql', { query: QUERY, operationName: 'site_list' }, 400],
])('%s: %s %s', async (_what, method, path, body, status) => {
  // Each row signs in anew. The method is passed on because a body alone would make it a POST.
  const answer = await (await askAs(service, 'owner'))(path, { method, body });
  expect(answer.status).toBe(status);
});

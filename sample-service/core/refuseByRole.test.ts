/*
 * Asks one sample service for the same paths as seven people and compares who is answered with the
 * code FORBIDDEN. `beforeAll` fills `asked` with a sender for each person, which `isForbidden`
 * then uses with the account's id in front of the path. The tests share the service, so what one
 * request changes is there for the next.
 */
import { beforeAll, expect, test } from 'vitest';
import { createSampleService } from '../service';
import { askAs } from './askAs';

const service = createSampleService();
const people = ['owner', 'deputy', 'minion', 'director', 'manager', 'area', 'cobalt'] as const;
type Name = (typeof people)[number];
const asked = new Map<Name, Awaited<ReturnType<typeof askAs>>>();
beforeAll(async () => {
  for (const name of people) asked.set(name, await askAs(service, name));
});

/** A deputy works in the account of the owner. */
function idOf(name: Name): number | undefined {
  const account = name === 'deputy' ? 'owner' : name;
  const all = [...service.records.accounts.values()];
  return all.find((one) => one.name === `${account}@sample.test`)?.id;
}

async function isForbidden(name: Name, method: string, path: string): Promise<boolean> {
  // Nobody can mean this: whoever may write is refused for what they say.
  const body = method === 'GET' ? undefined : { nonsense: true };
  const answer = await asked.get(name)?.(`${idOf(name)}/${path}`, { method, body });
  // Just the code counts: a 404 for an unknown id or a 400 for the nonsense means that the role
  // got through.
  return answer?.body?.error?.code === 'FORBIDDEN';
}

const CLINIC = 'agent/107001';
/**
 * The tables below call this while the tests are being defined, so the service has to exist before
 * `beforeAll` runs.
 */
const accessTo = (site: number) =>
  `licence/${service.records.sites.get(site)?.licence.id}/agent/access`;
const overseers: Name[] = ['director', 'manager', 'area'];

// The names keep the order of `people`, since `toEqual` minds it. An empty list means that none of
// the seven is refused, as for a ticketing system's board, which the role table exempts.
test.each<[method: string, path: string, closedTo: Name[]]>([
  ['POST', 'deletion-request', ['deputy', 'minion']],
  ['POST', 'organization', ['minion', ...overseers]],
  ['POST', 'custom-filter', ['minion', ...overseers]],
  ['POST', 'dashboard', ['minion', ...overseers, 'cobalt']],
  ['DELETE', 'dashboard/1/widget/99999', ['minion', ...overseers, 'cobalt']],
  ['POST', 'custom-driver', ['minion']],
  ['DELETE', 'ticketing-system/none', overseers],
  ['DELETE', 'ticketing-system/none/board/1', []],
  ['DELETE', 'documentation-system/none', overseers],
  ['POST', 'communication-channel', overseers],
  ['POST', 'event-profile', ['minion', ...overseers, 'cobalt']],
  ['PUT', 'event-profile/901', ['minion', ...overseers, 'cobalt']],
  ['DELETE', 'event-profile/99999', ['minion', ...overseers, 'cobalt']],
  ['DELETE', 'event-profile/99999/channel/1', ['minion', ...overseers, 'cobalt']],
  ['POST', `event-profile/99999/binding/${CLINIC}`, overseers],
  ['PUT', 'alert/level', overseers],
  ['POST', `${CLINIC}/alert-profile`, overseers],
  ['POST', accessTo(107_001), ['minion', 'director', 'manager']],
  ['DELETE', `${accessTo(107_001)}/support%40netgear.test`, []],
  ['DELETE', `${CLINIC}/subnet/IP/99999`, []],
])('%s %s is closed to %j', async (method, path, closedTo) => {
  const found = [];
  for (const name of people) if (await isForbidden(name, method, path)) found.push(name);
  expect(found).toEqual(closedTo);
});

/** Dockside Studio belongs to somebody else, who lets the owner in. */
const SHARED = 107_014;
// The site refuses here, not the role: the first row is a GET, which `refuseByRole` lets pass. The
// others send nonsense and still expect FORBIDDEN, so this check must come before that of the
// body.
test.each([
  ['GET', `agent/${SHARED}/device/280011/multimedia/camera/snapshot`],
  ['POST', `agent/${SHARED}/customer`],
  ['POST', `event-profile/901/binding/agent/${SHARED}`],
  ['POST', `custom-driver/1/agent/${SHARED}/device/280002/association`],
  ['POST', accessTo(SHARED)],
])('a guest gets no further than %s %s', async (method, path) => {
  expect(await isForbidden('owner', method, path)).toBe(true);
});

test.each(['PROPOSED', 'EXPIRED'] as const)(
  'a site that is %s shows nothing of itself',
  async (state) => {
    // The state may stand in `status` or in `mode`. Without a match the path would contain
    // "undefined" and the test would fail, not pass by chance.
    const site = [...service.records.sites.values()].find(
      ({ access_right: { status, mode, target_user_id } }) =>
        target_user_id === 71_001 && (status === state || mode === state),
    );
    const answer = await asked.get('owner')?.(`71001/agent/${site?.id}/device`);
    expect(answer?.status).toBe(403);
  },
);

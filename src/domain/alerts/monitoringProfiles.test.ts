/*
 * Runs the monitoring profile thunks against a sample service and the real store, and reads the
 * results through the selectors. Each test signs in anew with one site and three devices and
 * watches the first variable of one of them. Entries pushed into the service's failures make a
 * request fail or add records to an answer, which is how interrupted work and unusual data are
 * brought about.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { SampleService } from '../../../sample-service/service';
import { signInAs } from '../../../tests/support/sampleSession';
import { store } from '../core/store';
import { monitoringProfileActions } from './monitoringProfileActions';
import { monitoringProfilesSelectors as selectors } from './monitoringProfilesSelectors';
import type { BegunProfile } from './saveMonitoringProfile';

const condition = {
  name: 'Busy',
  operands: ['80'],
  operandsUnit: '%',
  operatorId: 2,
  operatorName: 'GREATER_THAN',
  contactChannelIds: [301, 302],
};
let service: SampleService;
let busy: typeof condition & { variableId: number; variablePath: string; variableMetric: string };

beforeEach(async () => {
  service = await signInAs('owner', { sites: 1, devices: 3 });
  const [device] = service.records.devices.of(107_001).values();
  const variable = device && service.records.variables.get(device)[0];
  if (!variable) throw new Error('The device tells nothing');
  const { id: variableId, path: variablePath, metric: variableMetric } = variable;
  busy = { ...condition, variableId, variablePath, variableMetric };
});
afterEach(() => inject('userService').logout());

/**
 * A function, because the store has to be read again after each dispatch.
 */
const bound = () =>
  selectors.selectBoundMonitoringProfilesByVariableId(store.getState(), busy.variableId);

it('makes a profile that watches its variable, changes it and takes it away', async () => {
  await store.dispatch(monitoringProfileActions.create(busy));
  // Creating resolves with nothing, so the new id is taken from the variable's list of bound
  // profiles.
  const [id = 0] = bound();
  // Creating fills in only what was made here; the flag turns true with loadAvailable.
  expect(selectors.selectVariableMonitoringProfileLoaded(store.getState(), busy.variableId)).toBe(
    false,
  );

  await store.dispatch(
    monitoringProfileActions.update({
      ...busy,
      monitoringProfileId: id,
      operands: ['90'],
      addedContactsIds: [303],
      removedContactsIds: [301],
    }),
  );
  // Taken before the reload below, so that the contacts worked out by the update can be compared
  // with those the service sends.
  const changed = selectors.selectById(store.getState(), id);
  // Others store values in their own ways.
  const adds = [80, [80], null].map((operands, place) => ({ id: 900 + place, operands }));
  service.records.failures.push({ path: '/monitoring-profile/variable', adds, times: 1 });
  const listed = await store.dispatch(monitoringProfileActions.loadAvailable(busy));
  // The added records come first: 80 and [80] both turn into ['80'], and null into an empty list.
  // The last entry is the profile changed above.
  expect(listed.map(({ operatorValue }) => operatorValue)).toEqual([['80'], ['80'], [], ['90']]);
  expect(selectors.selectById(store.getState(), id)).toMatchObject({
    operatorValue: ['90'],
    // Per cent is no unit that values are converted between.
    operandsUnit: null,
    contactChannelIds: changed?.contactChannelIds,
    linkedVariablesCount: 1,
    attached: true,
  });
  // The profile began with 301 and 302; removing 301 and adding 303 leaves these two in this
  // order.
  expect(changed?.contactChannelIds).toEqual([302, 303]);

  await store.dispatch(monitoringProfileActions.deleteProfile({ monitoringProfileId: id }));
  expect(bound()).toEqual([]);
});

it('follows a colleague who has deleted a profile', async () => {
  await store.dispatch(monitoringProfileActions.create(busy));
  const [monitoringProfileId = 0] = bound();
  // Deletes the profile at the service only, so the store still lists something that is gone.
  for (const all of service.records.monitoringProfiles.values()) all.delete(monitoringProfileId);
  const profile = { ...busy, monitoringProfileId };
  // Binding needs the profile and rejects, while the unbinding and the deletion below take a
  // missing profile as done and tidy the store.
  await expect(store.dispatch(monitoringProfileActions.bind(profile))).rejects.toThrow();
  await store.dispatch(monitoringProfileActions.unbind(profile));
  expect(bound()).toEqual([]);
  await store.dispatch(monitoringProfileActions.deleteProfile(profile));
  expect(selectors.selectById(store.getState(), monitoringProfileId)).toBeUndefined();
});

it('watches a variable also when its present value was not looked at', async () => {
  await store.dispatch(monitoringProfileActions.create(busy));
  const profile = { ...busy, monitoringProfileId: bound()[0] ?? 0 };
  await store.dispatch(monitoringProfileActions.unbind(profile));
  // The binding itself goes through and just the evaluation after it fails, which must not make
  // bind reject.
  service.records.failures.push({ path: '/evaluation', status: 500 });
  await store.dispatch(monitoringProfileActions.bind(profile));
  expect(bound()).toEqual([profile.monitoringProfileId]);
});

it('goes on with a profile whose making was interrupted', async () => {
  // Lets one request for a contact fail. By then the profile exists at the service and is bound to
  // its variable, but the store has not been told.
  service.records.failures.push({ path: '/monitoring-profile/*/channel/*', status: 500, times: 1 });
  let begun: BegunProfile | undefined;
  const onBegun = (profile: BegunProfile) => {
    begun = profile;
  };
  const first = store.dispatch(monitoringProfileActions.create({ ...busy, onBegun }));
  await expect(first).rejects.toMatchObject({ status: 500 });
  // The store learns of a new profile only after the last request, so nothing is listed yet.
  expect(bound()).toEqual([]);

  // The second attempt passes on what onBegun reported, with another name and other contacts: 301
  // has to go, 302 stays and 303 is new.
  await store.dispatch(
    monitoringProfileActions.create({
      ...busy,
      name: 'Very busy',
      contactChannelIds: [302, 303],
      begun,
    }),
  );
  const company = [...service.records.monitoringProfiles.values()].flatMap((all) => [
    ...all.values(),
  ]);
  // The ending fits both 'Busy' and 'Very busy', so a second profile left over from the first
  // attempt would show up here.
  expect(company.filter(({ name }) => name.endsWith('usy'))).toMatchObject([
    { name: 'Very busy', channel_ids: [302, 303], variable_ids: [busy.variableId] },
  ]);
});

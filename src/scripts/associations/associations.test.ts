/*
 * Checks the association actions against the shared store: each test dispatches them and reads the
 * outcome through the selectors, so reducers and selectors are covered together. Every test begins
 * signed in as the owner and ends with a logout, and the second one supplies the answer to its
 * request itself.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { store } from '@/domain/core/store';
import { inject } from '@/platform/injector';
import { driverAssociationsApi } from '@/requests/scripts/associationRequests';
import { customDriversApi } from '@/requests/scripts/driverRequests';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { customDriverAssociationsSelectors as selectors } from './associationsSelectors';
import { driverAssociationsActions as actions } from './driverAssociationsActions';

const SITE = 107_001;
const PRINTER = 20_042;
/** Runs on any device with a certificate or supplies; it needs neither password nor values. */
const CERTIFICATES = 8;
const STOPPED_NAS = 20_013;
const BROKEN_CODE = 20_004;

beforeEach(() => signInAs('owner'));
afterEach(() => inject('userService').logout());

const onDevice = (id: number) =>
  selectors
    .selectAssociationsByDeviceId(store.getState(), id)
    .map(({ customDriverId, status }) => [customDriverId, status]);

it('the store tells which scripts a device has, and which of a site have stopped', async () => {
  await store.dispatch(
    actions.fetchCustomDriversAssociationWithStatus({ agentId: SITE, enabled: false }),
  );
  // The site goes in as text, '107001', since the selector turns it into a number before
  // comparing.
  const failed = () => selectors.selectFailedAssociationsByAgentId(store.getState(), String(SITE));
  expect(failed().map(({ device_id }) => device_id)).toEqual([BROKEN_CODE, STOPPED_NAS]);

  const { data } = await customDriversApi.getCustomDriversList();
  // Linking replaces what is held for each listed script, so a stopped association of such a
  // script survives only if the list names it as well.
  store.dispatch(actions.linkDrivers(data));
  expect(failed()).toHaveLength(2);
});

it('a script has stopped also where the answer tells it only by what was asked for', async () => {
  // Neither status nor site is in this record, so 'DISABLED' can come only from the enabled: false
  // of the request.
  const told = { id: 900_001, device_id: PRINTER, custom_driver: { id: CERTIFICATES } };
  keepRequests(() => Response.json([told]));
  await store.dispatch(
    actions.fetchCustomDriversAssociationWithStatus({ agentId: SITE, enabled: false }),
  );
  expect(onDevice(PRINTER)).toEqual([[CERTIFICATES, 'DISABLED']]);
});

it('a script that the device refuses is not added; one that a colleague removed goes', async () => {
  const add = (deviceId: number) =>
    store.dispatch(
      actions.createAssociation({
        driverId: CERTIFICATES,
        agentId: SITE,
        deviceId,
        loadAssociationDetails: true,
      }),
    );
  await expect(add(PRINTER)).rejects.toThrow();
  expect(onDevice(PRINTER)).toEqual([]);

  const UPS = 20_007;
  const associationId = await add(UPS);
  expect(onDevice(UPS)).toContainEqual([CERTIFICATES, 'ENABLED']);
  // linkToDriver sets no used_variables, so the 2 shows that the details were read and merged in.
  expect(selectors.selectById(store.getState(), associationId)?.used_variables).toBe(2);

  // This request goes past the store, as a colleague's would; the store learns of it by loading
  // the device's list again.
  await driverAssociationsApi.handleRemoveAssociation({ driverId: CERTIFICATES, associationId });
  await store.dispatch(actions.getDeviceAssociations({ agentId: SITE, deviceId: UPS }));
  expect(onDevice(UPS)).not.toContainEqual([CERTIFICATES, 'ENABLED']);
});

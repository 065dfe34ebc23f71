/*
 * Keeps the store in line with the service as scripts on devices are loaded, added, changed and
 * removed. Lists reach the store with a scope that says which held associations they replace, so a
 * scope wider than the question would delete entries nobody asked about. Writes await the service
 * before they dispatch, so a rejected one leaves the store as it was, and they note themselves
 * under the same subject that the list requests name.
 */
import { logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { savedAnyway } from '@/api/savedAnyway';
import { soundRecords } from '@/api/soundRecords';
import { askForLatest, noteWrite } from '@/domain/core/acceptedWrites';
import type { AppThunk } from '@/domain/core/store';
import { sameValues } from '@/platform/live';
import {
  type AssociationChanges,
  driverAssociationsApi,
  type NewAssociation,
} from '@/requests/scripts/associationRequests';
import type {
  AssociationParameter,
  AssociationRecord,
  ListedDriver,
} from '@/requests/scripts/scriptRecords';
import { associationsChanges, type Scope } from './associationsSlice';
import { associationFrom, type DriverAssociation } from './driverAssociation';

interface Place {
  driverId: number;
  associationId: number;
}

const SUBJECT = 'scripts on devices';

function takeIn(
  records: AssociationRecord[],
  scope: Scope,
  context?: Parameters<typeof associationFrom>[1],
): AppThunk<DriverAssociation[]> {
  const sound = soundRecords(records, 'The list of scripts on devices', ['id', 'device_id']);
  // A record with no script id in itself or in the context is left out here; if it is held within
  // the scope, it then counts as gone.
  const associations = sound.flatMap((one) => associationFrom(one, context) ?? []);
  return (dispatch) => {
    dispatch(associationsChanges.loaded({ associations, scope }));
    return associations;
  };
}

const getDeviceAssociations =
  (
    { agentId, deviceId }: { agentId: number; deviceId: number },
    lifetime?: AbortSignal,
  ): AppThunk<Promise<DriverAssociation[]>> =>
  async (dispatch) => {
    const { data } = await askForLatest(SUBJECT, () =>
      driverAssociationsApi.getDeviceDriverAssociations(agentId, deviceId, lifetime),
    );
    // The site just fills the context: the scope is the device alone, so an entry held for it
    // without a site is replaced as well.
    return dispatch(takeIn(data, { device_id: deviceId }, { siteId: agentId }));
  };

/** Those of a site that run, or those that have stopped. */
const fetchCustomDriversAssociationWithStatus =
  (
    { agentId, enabled }: { agentId: number; enabled: boolean },
    lifetime?: AbortSignal,
  ): AppThunk<Promise<DriverAssociation[]>> =>
  async (dispatch) => {
    const { data } = await askForLatest(SUBJECT, () =>
      driverAssociationsApi.getCustomDriversAssociationWithStatus(agentId, enabled, lifetime),
    );
    const status = enabled ? 'ENABLED' : 'DISABLED';
    // Status is part of the scope, so asking for the running ones leaves the stopped ones alone.
    // An entry held as ENABLED that has stopped since is missing from that answer and goes; the
    // request for the stopped ones brings it back as DISABLED.
    return dispatch(takeIn(data, { agentId, status }, { siteId: agentId, status }));
  };

const fetchAssociationsForCustomDriver =
  (
    { driverId }: { driverId: number },
    lifetime?: AbortSignal,
  ): AppThunk<Promise<DriverAssociation[]>> =>
  async (dispatch) => {
    const { data } = await askForLatest(SUBJECT, () =>
      driverAssociationsApi.getCustomDriverAssociation(driverId, lifetime),
    );
    // No site is given, so agentId comes from each record's own agent_id, if it has one.
    return dispatch(takeIn(data, { customDriverId: driverId }, { driverId }));
  };

/** The list of scripts tells them, too. */
const linkDrivers =
  (drivers: readonly ListedDriver[]): AppThunk =>
  (dispatch) => {
    const associations = drivers.flatMap(({ id: driverId, associations }) =>
      (associations ?? []).flatMap((one) => (one && associationFrom(one, { driverId })) ?? []),
    );
    // Each listed script is in the scope, also one with no associations: with 8 on a device and 9
    // on none, whatever is held for 9 goes.
    const scope = { customDriverId: drivers.map(({ id }) => id) };
    dispatch(associationsChanges.loaded({ associations, scope }));
  };

const getAssociationDetails =
  (place: Place): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await driverAssociationsApi.getAssociationInfo(place);
    const association = associationFrom(data, { driverId: place.driverId });
    // Merges into the held entry and removes nothing, so it can follow linkToDriver.
    if (association) dispatch(associationsChanges.loadedOne(association));
  };

/** Resolves with the new id. The service refuses it when the script does not fit the device. */
const createAssociation =
  ({
    loadAssociationDetails = false,
    ...association
  }: NewAssociation & { loadAssociationDetails?: boolean }): AppThunk<Promise<number>> =>
  async (dispatch) => {
    const { driverId, agentId, deviceId } = association;
    const associationId = await driverAssociationsApi.handleDeviceAssociation(association);
    noteWrite(SUBJECT);
    // Linked before the details are read, so the association shows at once and stays even if that
    // reading fails.
    dispatch(associationsChanges.linkToDriver({ associationId, driverId, deviceId, agentId }));
    if (loadAssociationDetails) {
      // It is there: that its details are not, is no failure of adding it.
      await dispatch(getAssociationDetails({ driverId, associationId })).catch((error) =>
        logFailure('The details of a new script on a device were not read', error),
      );
    }
    return associationId;
  };

const removeAssociation =
  (place: Place): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await goneAnyway(driverAssociationsApi.handleRemoveAssociation(place));
    noteWrite(SUBJECT);
    dispatch(associationsChanges.removed(place.associationId));
  };

const updateAssociation =
  ({
    changes,
    ...place
  }: Place & { changes: Omit<AssociationChanges, 'parameters'> }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await driverAssociationsApi.handleUpdateAssociation(place, changes);
    noteWrite(SUBJECT);
    const { associationId } = place;
    dispatch(associationsChanges.offlineUpdateAssociation({ associationId, changes }));
  };

/** Sends only what was changed: a colleague may have changed the others. */
const updateAssociationParameters =
  ({
    allParameters,
    changes,
    ...place
  }: Place & {
    allParameters: AssociationParameter[];
    changes: { parameters: AssociationParameter[] };
  }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The callback reads the association back and says whether each changed parameter holds the
    // sent value there; one missing id or differing value makes that false.
    await savedAnyway(driverAssociationsApi.handleUpdateAssociation(place, changes), async () => {
      const { data } = await driverAssociationsApi.getAssociationInfo(place);
      return changes.parameters.every(({ id, value }) =>
        data.parameters?.some((stored) => stored.id === id && sameValues(stored.value, value)),
      );
    });
    noteWrite(SUBJECT);
    const { associationId } = place;
    // The store gets the whole list, because updateOne replaces parameters as one field: with one
    // of three changed, storing just the change would leave one.
    const parameters = { parameters: allParameters };
    dispatch(associationsChanges.offlineUpdateAssociation({ associationId, changes: parameters }));
  };

/** Each rejects with what the service said, for its screen to show. */
export const driverAssociationsActions = {
  offlineUpdateAssociation: associationsChanges.offlineUpdateAssociation,
  getDeviceAssociations,
  fetchCustomDriversAssociationWithStatus,
  fetchAssociationsForCustomDriver,
  linkDrivers,
  getAssociationDetails,
  createAssociation,
  removeAssociation,
  updateAssociation,
  updateAssociationParameters,
};

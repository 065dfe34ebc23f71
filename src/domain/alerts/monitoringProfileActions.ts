/*
 * Thunks that change or read monitoring profiles at the service and then bring the store into
 * line. A write goes to the service first, is noted with noteWrite, and only then reaches the
 * slice, so a rejected request leaves the store as it was. Reads go through askForLatest under the
 * same key that the writes note, so the two must keep using the same text.
 */
import { logFailure } from '@/api/failure';
import { goneAnyway } from '@/api/goneAnyway';
import { monitoringProfileApi } from '@/requests/alerts/monitoringProfiles';
import { askForLatest, noteWrite } from '../core/acceptedWrites';
import type { AppThunk } from '../core/store';
import { type MonitoringProfile, monitoringProfileFromRecord } from './monitoringProfile';
import { monitoringProfilesChanges } from './monitoringProfilesSlice';
import { createProfile, updateContactChannels, updateProfile } from './saveMonitoringProfile';

const deleteProfile =
  ({ monitoringProfileId: id }: { monitoringProfileId: number }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A profile that a colleague has deleted already must still leave the store, so goneAnyway
    // lets the thunk go on in that case.
    await goneAnyway(monitoringProfileApi.deleteProfile(id));
    noteWrite('monitoring profiles');
    dispatch(monitoringProfilesChanges.deleted(id));
  };

const loadAvailable =
  (
    { variableId }: { variableId: number },
    lifetime?: AbortSignal,
  ): AppThunk<Promise<MonitoringProfile[]>> =>
  async (dispatch) => {
    const { data } = await askForLatest('monitoring profiles', () =>
      monitoringProfileApi.getAvailable(variableId, lifetime),
    );
    const profiles = data.map(monitoringProfileFromRecord);
    dispatch(monitoringProfilesChanges.loadedForVariable({ variableId, profiles }));
    return profiles;
  };

const loadAvailableByMetric =
  (
    { metric }: { metric: string },
    lifetime?: AbortSignal,
  ): AppThunk<Promise<MonitoringProfile[]>> =>
  async (dispatch) => {
    const { data } = await askForLatest('monitoring profiles', () =>
      monitoringProfileApi.getByMetric(metric, lifetime),
    );
    const profiles = data.map(monitoringProfileFromRecord);
    // Only the profiles themselves are stored: a search by metric does not tell which variables
    // they are available to or bound to.
    dispatch(monitoringProfilesChanges.loadedForMetric(profiles));
    return profiles;
  };

interface Binding {
  monitoringProfileId: number;
  variableId: number;
}

const bind =
  ({ monitoringProfileId: id, variableId }: Binding): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // A failure here rejects before the store changes. A failure of the evaluation further down is
    // only logged, because the binding stands by then.
    await monitoringProfileApi.bindVariable(id, variableId);
    noteWrite('monitoring profiles');
    dispatch(monitoringProfilesChanges.bound({ id, variableId }));
    // It watches the variable already: without this it waits for the next value.
    await monitoringProfileApi
      .evaluateAllBoundVariables(id)
      .catch((error) => logFailure('A condition was not looked at right away', error));
  };

const unbind =
  ({ monitoringProfileId: id, variableId }: Binding): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Unlike bind, this also succeeds for a profile that no longer exists, since nothing is left
    // to unbind.
    await goneAnyway(monitoringProfileApi.unbindVariable(id, variableId));
    noteWrite('monitoring profiles');
    dispatch(monitoringProfilesChanges.unbound({ id, variableId }));
  };

/** Each rejects with what the service said, for its screen to show. */
export const monitoringProfileActions = {
  create: createProfile,
  update: updateProfile,
  updateContactChannels,
  deleteProfile,
  loadAvailable,
  loadAvailableByMetric,
  bind,
  unbind,
};

/*
 * Reads monitoring profiles out of the store by id, by metric or by variable. The slice keeps the
 * ids for each variable apart from the profiles, and the selector for available profiles joins the
 * two, leaving out ids without a profile. A variable that is undefined or not yet in the store
 * gives an empty list or false.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../core/store';

/**
 * One shared array keeps the reference equal between calls; a new one each time would look like a
 * change to whoever compares by identity.
 */
const NONE: number[] = [];

const selectEntities = ({ monitoringProfiles }: RootState) => monitoringProfiles.entities;
const selectOf = ({ monitoringProfiles }: RootState, variableId: number | undefined) =>
  variableId === undefined ? undefined : monitoringProfiles.byVariable[variableId];

export const monitoringProfilesSelectors = {
  selectById: (state: RootState, id: number) => selectEntities(state)[id],
  selectByMetric: createSelector(
    [selectEntities, (_state: RootState, metric: string | undefined) => metric],
    (profiles, metric) =>
      metric === undefined
        ? []
        : Object.values(profiles).filter((profile) => profile.metric === metric),
  ),
  selectAvailableMonitoringProfilesByVariableId: createSelector(
    [
      selectEntities,
      (state, variableId?: number) => selectOf(state, variableId)?.available ?? NONE,
    ],
    (profiles, ids) => ids.flatMap((id) => profiles[id] ?? []),
  ),
  /** Ids of the profiles that watch the variable. */
  selectBoundMonitoringProfilesByVariableId: (state: RootState, variableId?: number) =>
    selectOf(state, variableId)?.bound ?? NONE,
  /** Until then a table's own flag tells whether somebody watches the variable. */
  selectVariableMonitoringProfileLoaded: (state: RootState, variableId?: number) =>
    selectOf(state, variableId)?.isLoaded ?? false,
};

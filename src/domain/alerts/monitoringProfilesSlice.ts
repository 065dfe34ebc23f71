/*
 * Keeps the profiles by id and, for each variable, the ids of those available to it and those
 * bound to it. Because the lists hold ids only, a change to a profile shows wherever it is listed.
 * Loading for a variable replaces its lists, while the other reducers adjust them after a single
 * write. Reducers assign to the state directly, which is allowed because createSlice runs them on
 * an Immer draft.
 */
import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MonitoringProfile } from './monitoringProfile';

declare module '../core/store' {
  interface RootState {
    monitoringProfiles: MonitoringProfilesState;
  }
}

/** The profiles of one variable. */
interface OfVariable {
  available: number[];
  bound: number[];
  /** Otherwise only what was made here is known. */
  isLoaded: boolean;
}

const adapter = createEntityAdapter<MonitoringProfile>();
const initialState = adapter.getInitialState({ byVariable: {} as Record<number, OfVariable> });
type MonitoringProfilesState = typeof initialState;

interface OnVariable {
  id: number;
  variableId: number;
}

const slice = createSlice({
  name: 'monitoringProfiles',
  initialState,
  reducers: {
    loadedForVariable(
      state,
      { payload }: PayloadAction<{ variableId: number; profiles: MonitoringProfile[] }>,
    ) {
      const { variableId, profiles } = payload;
      // Whole profiles take the place of stored ones, so a field that the loaded ones lack, such
      // as monitoredDeviceVariable, does not survive a reload.
      adapter.setMany(state, profiles);
      state.byVariable[variableId] = {
        available: profiles.map(({ id }) => id),
        bound: profiles.filter(({ attached }) => attached).map(({ id }) => id),
        isLoaded: true,
      };
    },
    loadedForMetric: adapter.setMany,
    created(
      state,
      {
        payload: profile,
      }: PayloadAction<
        Required<Pick<MonitoringProfile, 'monitoredDeviceVariable'>> & MonitoringProfile
      >,
    ) {
      adapter.setOne(state, profile);
      const { variableId } = profile.monitoredDeviceVariable;
      // Lists that start here know just this profile, so isLoaded is false. Lists that exist
      // already are kept together with their flag.
      state.byVariable[variableId] ??= { available: [], bound: [], isLoaded: false };
      add(state.byVariable[variableId].available, profile.id);
      add(state.byVariable[variableId].bound, profile.id);
    },
    updated: adapter.updateOne,
    bound(state, { payload: { id, variableId } }: PayloadAction<OnVariable>) {
      const profile = state.entities[id];
      if (profile) profile.linkedVariablesCount++;
      // A variable without lists gets none here; its bindings come with the next load for it.
      const ofVariable = state.byVariable[variableId];
      if (ofVariable) add(ofVariable.bound, id);
    },
    unbound(state, { payload: { id, variableId } }: PayloadAction<OnVariable>) {
      const profile = state.entities[id];
      if (profile) profile.linkedVariablesCount--;
      const ofVariable = state.byVariable[variableId];
      if (ofVariable) ofVariable.bound = ofVariable.bound.filter((one) => one !== id);
    },
    deleted(state, { payload: id }: PayloadAction<number>) {
      adapter.removeOne(state, id);
      // Several variables can list the same profile, so the lists of all of them are gone through;
      // an id left behind would point to nothing.
      for (const ofVariable of Object.values(state.byVariable)) {
        ofVariable.available = ofVariable.available.filter((one) => one !== id);
        ofVariable.bound = ofVariable.bound.filter((one) => one !== id);
      }
    },
  },
});

/**
 * Keeps each id in a list once, also when a profile is created or bound again. It changes the
 * array in place, so it may only be given one that belongs to a draft.
 */
function add(ids: number[], id: number): void {
  if (!ids.includes(id)) ids.push(id);
}

export const monitoringProfilesReducer = slice.reducer;
export const monitoringProfilesChanges = slice.actions;

/*
 * Holds the associations between scripts and devices in one entity table keyed by association id.
 * An answer that covers a whole scope replaces what is held of that scope, while the other
 * reducers add, change or remove single entries or those of one script or some devices. The
 * reducers send nothing themselves; thunks dispatch them through associationsChanges.
 */
import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { DriverAssociation } from './driverAssociation';

/**
 * This tells the compiler about the state only; it registers no reducer.
 */
declare module '@/domain/core/store' {
  interface RootState {
    driverAssociations: ReturnType<typeof slice.getInitialState>;
  }
}

type Change = Partial<DriverAssociation> & Pick<DriverAssociation, 'id'>;

/** What an answer was about: of that, the store keeps nothing else. */
export interface Scope {
  customDriverId?: number | readonly number[];
  device_id?: number;
  agentId?: number;
  status?: string;
}

const adapter = createEntityAdapter<DriverAssociation>();

const slice = createSlice({
  name: 'driverAssociations',
  initialState: adapter.getInitialState(),
  reducers: {
    /** All that there are in a scope; what has gone elsewhere goes here, too. */
    loaded: (
      state,
      { payload }: PayloadAction<{ associations: DriverAssociation[]; scope: Scope }>,
    ) => {
      const { associations, scope } = payload;
      const present = new Set(associations.map(({ id }) => id));
      // With 1 and 2 held for a device and an answer of 2 and 3 for it, 1 is removed, 2 merged and
      // 3 added; an empty answer clears the scope.
      const gone = Object.values(state.entities).filter(
        (one) => isWithin(one, scope) && !present.has(one.id),
      );
      adapter.removeMany(
        state,
        gone.map(({ id }) => id),
      );
      adapter.upsertMany(state, associations);
    },
    linkToDriver: (
      state,
      {
        payload,
      }: PayloadAction<{
        associationId: number;
        driverId: number;
        deviceId: number;
        agentId?: number;
      }>,
    ) => {
      const { associationId: id, driverId: customDriverId, deviceId, agentId } = payload;
      // An entry already held keeps its other fields; agentId is left out when undefined, since
      // that key would overwrite a known site.
      adapter.upsertOne(state, {
        id,
        customDriverId,
        device_id: deviceId,
        ...(agentId !== undefined && { agentId }),
        status: 'ENABLED',
      });
    },
    loadedOne: adapter.upsertOne,
    offlineUpdateAssociation: (
      state,
      {
        payload: { associationId: id, changes },
      }: PayloadAction<{ associationId: number; changes: Omit<Change, 'id'> }>,
    ) => adapter.updateOne(state, { id, changes }),
    removed: adapter.removeOne,
    driverDeleted: (state, { payload: driverId }: PayloadAction<number>) => {
      const own = Object.values(state.entities).filter((one) => one.customDriverId === driverId);
      adapter.removeMany(
        state,
        own.map(({ id }) => id),
      );
    },
    devicesGone: (state, { payload: deviceIds }: PayloadAction<readonly number[]>) => {
      const own = Object.values(state.entities).filter((one) => deviceIds.includes(one.device_id));
      adapter.removeMany(
        state,
        own.map(({ id }) => id),
      );
    },
  },
});

/**
 * All named fields must match; a list matches on any of its members. An empty scope would match
 * every association, an empty list none.
 */
const isWithin = (association: DriverAssociation, scope: Scope): boolean =>
  Object.entries(scope).every(([name, value]) =>
    [value].flat().includes(association[name as keyof Scope]),
  );

export const associationsReducer = slice.reducer;
export const associationsChanges = slice.actions;
export const associationsAdapter = adapter;

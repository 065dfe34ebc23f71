/*
 * Reads the associations of scripts with devices from the store: by association id, script, device
 * or site. The lists by script, device and site are filtered from selectAll and memoized, so they
 * keep their identity while neither the associations nor the id changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/domain/core/store';
import { associationsAdapter } from './associationsSlice';

const { selectAll, selectById } = associationsAdapter.getSelectors(
  ({ driverAssociations }: RootState) => driverAssociations,
);

/** Addresses name ids as texts. */
type Id = number | string | undefined;

/**
 * Ids are turned into numbers first: '107001' finds site 107001, while undefined becomes NaN,
 * which equals nothing, so the list is empty.
 */
export const customDriverAssociationsSelectors = {
  selectAll,
  selectById,
  selectAssociationsByDriverId: createSelector(
    [selectAll, (_state: RootState, driverId: Id) => Number(driverId)],
    (all, driverId) => all.filter((one) => one.customDriverId === driverId),
  ),
  selectAssociationsByDeviceId: createSelector(
    [selectAll, (_state: RootState, deviceId: Id) => Number(deviceId)],
    (all, deviceId) => all.filter((one) => one.device_id === deviceId),
  ),
  selectAssociationParameters: (state: RootState, id: number) => selectById(state, id)?.parameters,
  /** Those that no longer run. */
  selectFailedAssociationsByAgentId: createSelector(
    [selectAll, (_state: RootState, siteId: Id) => Number(siteId)],
    (all, siteId) => all.filter((one) => one.agentId === siteId && one.status === 'DISABLED'),
  ),
};

import { store } from '@/domain/core/store';
import { maySeeScripts } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { customDriverAssociationsSelectors } from './associations/associationsSelectors';
import { associationsChanges, associationsReducer } from './associations/associationsSlice';
import { driverAssociationsActions } from './associations/driverAssociationsActions';

export const manifest: ServiceManifest = {
  reducers: { driverAssociations: associationsReducer },
  moments: {
    /** The tab of a device, notices and the page of devices read them in the store. */
    async siteOpened({ id: agentId }, lifetime) {
      if (maySeeScripts(inject('userService').getUser()) !== true) return;
      const { fetchCustomDriversAssociationWithStatus: load } = driverAssociationsActions;
      await Promise.all(
        [true, false].map((enabled) => store.dispatch(load({ agentId, enabled }, lifetime))),
      );
    },
    devicesGone(ids) {
      const own = customDriverAssociationsSelectors.selectAll(store.getState());
      const isConcerned = own.some(({ device_id }) => ids.includes(device_id));
      if (isConcerned) store.dispatch(associationsChanges.devicesGone(ids));
    },
  },
};

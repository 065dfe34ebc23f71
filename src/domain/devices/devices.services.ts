/*
 * Declares what the devices bring to the platform: services, the reducer of their part of the
 * store, and what happens when devices are gone. In that case the interfaces service is told to
 * forget their ids; it is looked up only at that moment, not while the manifest is built.
 */
import { inject } from '@/platform/injector';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { deviceFactory } from './deviceFactory';
import { deviceGroupFactory } from './deviceGroupFactory';
import { categoryService } from './facts/categoryService';
import { createClassificationService } from './facts/classificationService';
import { cresnetDeviceService } from './openSite/cresnetDeviceService';
import { createDeviceService } from './openSite/deviceService';
import { createInterfacesService } from './outlets/interfacesService';
import { outletService } from './outlets/outletService';
import { oidSensorFactory } from './sensors/oidSensorFactory';
import { devicesReducer } from './store/devicesSlice';

export const manifest: ServiceManifest = {
  services: {
    // Every entry is a function that returns the service. Ready objects are wrapped in one, while
    // the create functions are handed over as they are.
    categoryService: () => categoryService,
    classificationService: createClassificationService,
    cresnetDeviceService: () => cresnetDeviceService,
    deviceFactory: () => deviceFactory,
    deviceGroupFactory: () => deviceGroupFactory,
    deviceService: createDeviceService,
    interfacesService: createInterfacesService,
    oidSensorFactory: () => oidSensorFactory,
    outletService: () => outletService,
  },
  reducers: { devices: devicesReducer },
  moments: { devicesGone: (ids) => inject('interfacesService').forget(ids) },
};

import { deviceItems } from '@/domain/core/presentation/deviceItems';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { maySeeAlertSettings } from '@/domain/people/userRights';
import { takesSharedAlerts } from '@/domain/sites/siteRights';
import { inject } from '@/platform/injector';

/**
 * What the screen of a device offers, decided for the device that is asked about: several can be shown
 * at once. Tabs, sections and actions name one of these as their `isShown`.
 */
const itemsOf = (device: Device) => deviceItems(device, inject('userService').getUser());

export const showsLivePing = (device: Device): boolean =>
  !device.isDummy && Boolean(itemsOf(device).info.rtdLivePing);

/** Whoever oversees others has no alerts to set up. */
export const showsAlerts = (): boolean =>
  maySeeAlertSettings(inject('userService').getUser()) === true;

export const showsSharedAlerts = (device: Device): boolean =>
  takesSharedAlerts(device.getAgent(), inject('userService').getUser()) === true;

/** Whether values and services of the open site's devices are watched. */
export const showsSensors = (): boolean => Boolean(store.getState().dashboard.items.vigils);

export const showsConfigurations = (device: Device): boolean =>
  itemsOf(device).configurationManagement;

export const showsCustomIntegrations = (device: Device): boolean =>
  Boolean(itemsOf(device).customIntegrations);

/** Whether the user works with scripts; some roles don't. */
export const showsScripts = (device: Device): boolean =>
  itemsOf(device).automationAndScriptsFeature;

/** What the operating system tells; needs a key for it. */
export const showsSystem = (device: Device): boolean => Boolean(itemsOf(device).osInformation);

/** Somebody who has switched off all alerts is told about nothing, whatever a device's alerts say. */
export const hasAlertsOn = (): boolean => inject('userService').getUser().alert_level === 'ALL';

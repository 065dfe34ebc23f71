import { inject } from '@/platform/injector';
import type { UnifiConnection } from '../cloudConnection';

/** The name of its device; one that the collector has not found is known by its host. */
export const controllerName = ({ device_id, configuration_data }: UnifiConnection): string =>
  (device_id && inject('deviceService').getDevice(device_id)?.enriched_name) ||
  (configuration_data?.controller?.hostname ?? '');

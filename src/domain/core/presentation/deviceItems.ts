/*
 * Works out the flags of a device screen from three sources: the rules of the user, the kind and
 * keys of the device, and the capabilities of its site.
 */
import type { Device } from '@/domain/devices/Device';
import type { User } from '@/domain/people/User';
import { maySeeScripts } from '@/domain/people/userRights';
import { inject } from '@/platform/injector';
import { canPing } from './openedSite';

/** What the screen of a device offers to a user. */
export function deviceItems(device: Device, user: User) {
  // Either group of rules may be absent. The flags that hang on it are then undefined, not false,
  // so readers should test for truth and not compare with false.
  const { device_details, experimental_features } = user.presentation_rules;
  const site = device.getAgent();
  const types = inject('internalTypeService');
  const isController = types.isWifiAccessPointController(device.internal_type);
  // A controller may have the access point capability too. Leaving it out here keeps `accessPoint`
  // and `networkController` from both being on for one device.
  const isAccessPoint = types.hasWiFiAccessPointCapability(device.internal_type) && !isController;

  return {
    info: { rtdLivePing: canPing(site) && device_details?.can_see_rtd_live_ping },
    accessPoint: device_details?.can_see_access_point && isAccessPoint,
    networkController: device_details?.can_see_network_controller && isController,
    configurationManagement: Boolean(device.hasAuthenticationFor('CONFIGURATION_MANAGEMENT')),
    actions: { importExportSettingsProperties: device_details?.actions.can_see_import_export },
    customIntegrations: device_details?.can_see_custom_integrations,
    deviceVariables: experimental_features?.includes('can_see_device_variables'),
    overlays: site?.capabilities?.includes('NETWORK/SNMP/OVERLAY_DISCOVER'),
    osInformation:
      device_details?.can_see_os_information &&
      !(user.isDirector() || user.isAreaMember()) &&
      Boolean(device.hasAuthenticationFor('OS_MANAGEMENT')),
    automationAndScriptsFeature: maySeeScripts(user) === true,
  };
}

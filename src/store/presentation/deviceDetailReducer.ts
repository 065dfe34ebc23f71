/*
 * Decides which parts of the details of a device are shown, and keeps the result with the id of
 * that device. itemsOf brings together the presentation rules and role of the user, the type of
 * the device, the authentication it has, and the capabilities of its site. The reducer itself is
 * built by presentationReducer, which is given DeviceLoadedAction, the empty start and the
 * function that makes the new state.
 */
import type { Device } from '@/entities/Device';
import { User } from '@/entities/User';
import { maySeeScripts } from '@/entities/userRights';
import { inject } from '@/platform/injector';
import type { RootState } from '../store';
import { canPing } from './openedSite';
import { DeviceLoadedAction } from './presentationActions';
import { type Presentation, presentationReducer } from './presentationReducer';

declare module '../store' {
  interface RootState {
    device_details: DeviceDetailState;
  }
}

interface DeviceDetailState extends Presentation<ReturnType<typeof itemsOf>> {
  /** The device that the items were decided for. */
  device?: { current: { id: number } };
}

export const deviceDetailReducer = presentationReducer<Device, DeviceDetailState>(
  DeviceLoadedAction,
  { items: {} },
  (device, rootState) => ({
    device: { current: { id: device.id } },
    items: itemsOf(device, rootState),
  }),
);

function itemsOf(device: Device, rootState: RootState) {
  // Without a signed-in user an empty record is used, and the rules below are empty too, so the
  // items that need a rule come out undefined instead of failing.
  const user = new User(rootState.user.current ?? {});
  // Either may be missing, but a device_details that is there must have actions, which is read
  // without a check.
  const { device_details, experimental_features } =
    rootState.user.current?.presentation_rules ?? {};
  // May find no site, in which case overlays is undefined.
  const site = inject('agentService').getAgent(device.agent_id);
  const types = inject('internalTypeService');
  const isController = types.isWifiAccessPointController(device.internal_type);
  // A controller can have the capability of an access point as well. It then counts as a
  // controller only, so accessPoint and networkController are never both on.
  const isAccessPoint = types.hasWiFiAccessPointCapability(device.internal_type) && !isController;

  // Not every item is a boolean, as a missing rule gives undefined. Test them for being truthy,
  // not against false.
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

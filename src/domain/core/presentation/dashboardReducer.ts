/*
 * Decides the tiles and items of the dashboard when `AgentLoadedAction` brings a site. The site
 * comes with the action, the user and the rules from the root state, and the controllers from
 * `deviceService`, so sign-in and the loading of devices must come before the action. A later
 * change of any of them shows only after the next such action.
 */
import { User } from '@/domain/people/User';
import {
  isSupervised,
  maySeeAlertSettings,
  maySeeDtools,
  maySeeGuestAccess,
} from '@/domain/people/userRights';
import { measuresDelays } from '@/domain/sites/siteRights';
import { inject } from '@/platform/injector';
import { hasVersion, isOwnSite } from './openedSite';
import { AgentLoadedAction } from './presentationActions';
import { presentationReducer } from './presentationReducer';

declare module '../store' {
  interface RootState {
    dashboard: DashboardState;
  }
}

type TileName =
  | 'networkTopology'
  | 'networkSecurity'
  | 'remoteConnectionVpn'
  | 'accessManagement'
  | 'guestCollaboration'
  | 'dtools'
  | 'manufacturerSupport'
  | 'zigbee'
  | 'cresnet'
  | 'alertsSettings';

interface DashboardState {
  /** The site that the rest was decided for. */
  agent?: { current: { id: number } };
  tiles: { [Name in TileName]?: boolean };
  items: { vigils?: boolean; rtd?: boolean };
}

export const dashboardReducer = presentationReducer<
  Parameters<typeof AgentLoadedAction>[0],
  DashboardState
>(AgentLoadedAction, { tiles: {}, items: {} }, (site, rootState) => {
  // Without a signed-in user the rules are undefined, and each tile that needs a rule comes out
  // false.
  const user = new User(rootState.user.current ?? {});
  const rules = rootState.user.current?.presentation_rules?.dashboard;
  const { zigbeeController, cresnetController } = inject('deviceService').data;
  // A site without an access right counts as not owned: it loses access management and
  // manufacturer support but can offer guest collaboration. An owned one offers that only when it
  // is `deputy_owned`.
  const isOwn = isOwnSite(site);

  return {
    agent: { current: { id: site.id } },
    tiles: {
      networkTopology: true,
      networkSecurity: site.hasSecurityCapability(),
      remoteConnectionVpn: true,
      accessManagement: Boolean(rules?.can_see_access_management) && !isSupervised(user) && isOwn,
      guestCollaboration: maySeeGuestAccess(user) === true && (!isOwn || site.deputy_owned),
      dtools: maySeeDtools(user) === true && Boolean(user.settings.dtools),
      manufacturerSupport: Boolean(rules?.can_see_manufacturer_support) && isOwn,
      zigbee: Boolean(rules?.can_see_zigbee && zigbeeController) && hasVersion(site, '1.1.5'),
      cresnet: Boolean(rules?.can_see_cresnet && cresnetController) && hasVersion(site, '1.3.6'),
      alertsSettings: maySeeAlertSettings(user) === true,
    },
    items: { vigils: true, rtd: measuresDelays(site) },
  };
});

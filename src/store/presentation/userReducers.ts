/*
 * Decides what the overview and the side menu offer a user, from the user's presentation rules
 * and, for the menu, also from the role and the platform. Both reducers are made by onSignIn,
 * which ties them to UserLoginAction and starts them with no items.
 */
import type { User } from '@/entities/User';
import { isDemo } from '@/platform/demo';
import { isNativeApp, isTablet } from '@/platform/platformDetector';
import { UserLoginAction } from '../userReducer';
import { type Presentation, presentationReducer } from './presentationReducer';

declare module '../store' {
  interface RootState {
    side_menu: ReturnType<typeof sideMenuReducer>;
    overview: ReturnType<typeof overviewReducer>;
  }
}

/**
 * The type of what decide returns reaches RootState through ReturnType, so a new item needs no
 * second declaration.
 */
const onSignIn = <Items>(decide: (user: User) => Items) =>
  presentationReducer<User, Presentation<Items>>(UserLoginAction, { items: {} }, (user) => ({
    items: decide(user),
  }));

/**
 * Without a logo URL in the customizations poweredByOnMap is off, even if the rule allows it.
 */
export const overviewReducer = onSignIn((user) => ({
  hasSoftwareAgent: user.presentation_rules.has_software_agent,
  poweredByOnMap:
    user.presentation_rules.overview.can_see_powered_by_on_map &&
    Boolean(user.getCustomizations().gui?.logo_url),
}));

export const sideMenuReducer = onSignIn((user) => {
  const { side_menu: rules, has_software_agent } = user.presentation_rules;
  const isCustomerFacing =
    user.isStandard() || user.isPartner() || user.isTeamLeader() || user.isDeputy();
  // These roles get neither the inventory dashboard nor the alert settings, which depend on the
  // role alone and on no rule.
  const isOverseer = user.isAreaMember() || user.isManager() || user.isDirector();
  // A tablet in the native app is not a phone here and can keep the inventory dashboard.
  const isOnPhone = isNativeApp() && !isTablet();

  return {
    hasFullLogo: rules.has_full_logo,
    canSeeSideMenuSmall: rules.can_see_side_menu_small,
    sharedAlerts: rules.can_see_shared_alerts && isCustomerFacing,
    inventoryDashboard: rules.can_see_inventory_dashboard && !isOnPhone && !isDemo() && !isOverseer,
    addAnAgent: has_software_agent,
    externalIntegrations: rules.can_see_external_integrations,
    automationAndScripts: rules.can_see_automation_and_scripts && !user.isMinion(),
    monitoringDashboards:
      rules.can_see_monitoring_dashboards && !isDemo() && (isCustomerFacing || user.isMinion()),
    alertsSettings: !isOverseer,
  };
});

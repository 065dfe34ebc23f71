/*
 * Decides the flags of the side menu and the overview when a user signs in. `onSignIn` takes the
 * user and the rules from the action itself, so it doesn't matter whether the user is already in
 * the state. Device and demo mode are looked at in the same moment, and a later change of either
 * shows only after another sign-in.
 */
import type { PresentationRules } from '@/domain/core/presentationRules';
import type { User } from '@/domain/people/User';
import {
  mayManageSharedAlerts,
  maySeeAlertSettings,
  maySeeInventory,
  maySeeMonitoring,
  maySeeScripts,
  mayShrinkMenu,
  tellsProviderOnMap,
} from '@/domain/people/userRights';
import { isDemo } from '@/platform/demo';
import { isNativeApp, isTablet } from '@/platform/platformDetector';
import { UserLoginAction } from '../../people/userReducer';
import { type Presentation, presentationReducer } from './presentationReducer';

declare module '../store' {
  interface RootState {
    side_menu: ReturnType<typeof sideMenuReducer>;
    overview: ReturnType<typeof overviewReducer>;
  }
}

/** An account may have no rules for a part of the application: nothing is offered there. */
const onSignIn = <Items>(decide: (rules: Partial<PresentationRules>, user: User) => Items) =>
  presentationReducer<User, Presentation<Items>>(UserLoginAction, { items: {} }, (user) => ({
    items: decide(user.presentation_rules, user),
  }));

/**
 * `has_software_agent` stands beside the groups of rules, so it needs no check for a missing
 * group.
 */
export const overviewReducer = onSignIn(({ has_software_agent }, user) => ({
  hasSoftwareAgent: has_software_agent,
  poweredByOnMap: tellsProviderOnMap(user),
}));

export const sideMenuReducer = onSignIn(({ has_software_agent, side_menu: rules }, user) => {
  // Both conditions are needed: a narrow browser window is no phone, and neither is a tablet that
  // runs the native app.
  const isOnPhone = isNativeApp() && !isTablet();

  return {
    hasFullLogo: rules?.has_full_logo,
    canSeeSideMenuSmall: mayShrinkMenu(user) === true,
    sharedAlerts: mayManageSharedAlerts(user) === true,
    inventoryDashboard: maySeeInventory(user) === true && !isOnPhone && !isDemo(),
    addAnAgent: has_software_agent,
    externalIntegrations: rules?.can_see_external_integrations,
    automationAndScripts: maySeeScripts(user) === true,
    monitoringDashboards: maySeeMonitoring(user) === true && !isDemo(),
    alertsSettings: maySeeAlertSettings(user) === true,
  };
});

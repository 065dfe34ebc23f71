/*
 * Reports a landing once a transition has succeeded and its target state has an event in the
 * table; other states pass in silence.
 */
import type { UIRouter } from '@uirouter/core';
import { track } from '@/platform/track';
import { nameOf } from './router';

/**
 * Looked up by the full name of the state: a child doesn't inherit its parent's event and needs a
 * row of its own.
 */
const EVENTS: Record<string, string> = {
  signup: 'SIGNUP_PROCESS_LANDING',
  'app.agent': 'DASHBOARD_LANDING',
  'app.overview': 'OVERVIEW_LANDING',
  'app.sitesExplorer': 'OVERVIEW_LANDING',
  'app.agent.detail': 'DEVICE_LANDING',
  'app.agent.detail.dummy': 'DEVICE_LANDING',
  'app.agent.detail.basic': 'DEVICE_LANDING',
  'app.agent.tarvex_vigils_setting': 'TARVEX_VIGILS_SETTING_LANDING',
  'app.agent.detail.rtd_chart': 'DEVICE_HISTORICAL_PING_RANGE_LANDING',
  'app.manage': 'MANAGE_LANDING',
  'app.monitoringDashboard': 'MONITORING_DASHBOARDS_LANDING',
};

export function trackLandings(router: UIRouter): void {
  router.transitionService.onSuccess({}, (transition) => {
    const event = EVENTS[nameOf(transition).to];
    // A dynamic transition changes only parameters of a screen that already stands, so it is no
    // new landing.
    if (event && !transition.dynamic()) track(event);
  });
}

/*
 * Holds the texts about linking devices to an overlay and exports the translate function made from
 * them. A text is a plain string, a string with a {{name}} placeholder, or a function that builds
 * it from parameters such as count. The table is also the source of the types: its keys are merged
 * into the shared Texts interface, so there is no second list to keep in step.
 */
import { counted } from '@/platform/counted';
import { withTexts } from '@/platform/texts';

/**
 * The alias is needed because an interface can extend a named type but not a typeof expression.
 */
type OverlayLinksTexts = typeof overlayLinksTexts;
declare module '@/platform/texts' {
  interface Texts extends OverlayLinksTexts {}
}

/**
 * Used by three texts: DEVICES takes it as it is, and the two PERSISTING_ISSUES descriptions call
 * it and add the cause. It has to stand above the table, which reads it while being built.
 */
const devices = counted('device', 'devices');

/**
 * OverlayErrorPopup builds its SUBTITLE keys from the error code, so a search for such a whole key
 * can miss that use. The code within the key must stay spelled as it arrives with the refusal.
 */
export const overlayLinksTexts = {
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.TITLE': counted(
    'device shows no values yet',
    'devices show no values yet',
  ),
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.AGENT_CONSUMPTION_LIMIT_EXCEEDED.SUBTITLE':
    'These sites have no sensors left:',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.AGENT_CONSUMPTION_LIMIT_EXCEEDED.MESSAGE':
    'Free some in the sensor settings of the site, then choose “Fix issues” in the menu of the table.',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.AGENT_MISSING_FEATURE.SUBTITLE':
    'The collectors of these sites can’t read such values:',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.DEVICES': devices,
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.OK': 'OK, got it',
  'MONITORING_DASHBOARDS.MANAGE_DEVICES.NOT_LINKED': 'Devices of “{{name}}” may lack their sensors',
  'MONITORING_DASHBOARDS.FIX_ISSUES.TITLE': 'Fix issues',
  'MONITORING_DASHBOARDS.FIX_ISSUES.DESCRIPTION': 'Devices of “{{name}}” that show no values',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.MOUNTING_SENSORS': 'Adding the sensors…',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.NO_ISSUES.TITLE': 'All devices have their sensors',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.NO_ISSUES.DESCRIPTION':
    'The first values can take up to an hour. If they do not arrive, write to',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.ACTION_REQUIRED.TITLE': counted(
    'device has no sensors yet',
    'devices have no sensors yet',
  ),
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.ACTION_REQUIRED.DESCRIPTION':
    'Their sites may have refused them, or they were added to the table later.',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.ACTION_REQUIRED.BUTTON_TEXT': 'Add the sensors',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.SUCCESS.TITLE': counted(
    'device has its sensors now',
    'devices have their sensors now',
  ),
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.SUCCESS.DESCRIPTION':
    'The first values can take up to an hour.',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.TITLE': ({
    hasDone,
  }: {
    /**
     * Tested only for truth: a count of 3 gives “Others…”, while 0 or nothing gives “They…”.
     */
    hasDone?: unknown;
  }) => (hasDone ? 'Others still have no sensors' : 'They still have no sensors'),
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.DESCRIPTION_LIMIT_REACHED': ({
    count,
  }: {
    count?: unknown;
  }) => `${devices({ count })}: the site has no sensors left`,
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.DESCRIPTION_MISSING_FEATURE': ({
    count,
  }: {
    count?: unknown;
  }) => `${devices({ count })}: the site’s collector can’t read such values`,
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.PERSISTING_ISSUES.HELP': 'For help, write to',
  'MONITORING_DASHBOARDS.FIX_ISSUES.OVERLAY.FAILED': 'The sensors were not added',
};

/**
 * Runs when the module loads, so importing translate from here is enough to have the table handed
 * over.
 */
export const translate = withTexts(overlayLinksTexts);

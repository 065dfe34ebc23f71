/*
 * Holds the English texts for the list of dashboards: creating, renaming, moving and deleting
 * them, with the messages for when that fails. The keys join the type of all texts, so a misspelt
 * one can be noticed when the code is checked.
 */
import { withTexts } from '@/platform/texts';

type DashboardTexts = typeof dashboardTexts;
declare module '@/platform/texts' {
  interface Texts extends DashboardTexts {}
}

/**
 * Names in double braces are filled in by the caller and must keep their spelling: with place 2
 * and count 5, moving reads “at place 2 of 5”. The limits of 50 dashboards and of 3 and 255
 * characters are written out instead, so a changed limit needs a changed text.
 */
export const dashboardTexts = {
  CREATE: 'Create',
  'MONITORING_DASHBOARDS.DASHBOARDS': 'Dashboards',
  'MONITORING_DASHBOARDS.ADD': 'Add dashboard',
  'MONITORING_DASHBOARDS.DEFAULT_NAME': 'My Custom Dashboard',
  'MONITORING_DASHBOARDS.DONT_HAVE_DASHBOARDS': 'There are no dashboards yet.',
  'MONITORING_DASHBOARDS.DONT_HAVE_DASHBOARDS_TEAM':
    'There are no dashboards yet. Whoever manages your team can create one.',
  'MONITORING_DASHBOARDS.CREATE_NEW_ONE': 'Create a dashboard',
  'MONITORING_DASHBOARDS.CREATE': 'New dashboard',
  'MONITORING_DASHBOARDS.NOT_CREATED': 'The dashboard was not created',
  'MONITORING_DASHBOARDS.LIMIT_REACHED': 'You have 50 dashboards',
  'MONITORING_DASHBOARDS.LIMIT_REACHED_EXPLAINATION':
    'There can be no more. Delete one to make room for another.',
  'MONITORING_DASHBOARDS.DASHBOARDS.DASHBOARD_NAME': 'Name',
  'MONITORING_DASHBOARDS.EDIT.TITLE': 'Edit dashboard',
  'MONITORING_DASHBOARDS.EDIT.NAME': 'Rename',
  'MONITORING_DASHBOARDS.NOT_RENAMED': 'The dashboard was not renamed',
  'MONITORING_DASHBOARDS.EDIT.DELETE': 'Delete dashboard',
  'MONITORING_DASHBOARDS.CONFIRM_DELETE':
    '“{{name}}” goes with all its tables. This can’t be undone.',
  'MONITORING_DASHBOARDS.NOT_DELETED': 'The dashboard was not deleted',
  'MONITORING_DASHBOARDS.MOVE': 'Move “{{name}}”',
  'MONITORING_DASHBOARDS.MOVING': '“{{name}}” at place {{place}} of {{count}}',
  'MONITORING_DASHBOARDS.MOVED': '“{{name}}” put down at place {{place}} of {{count}}',
  'MONITORING_DASHBOARDS.NOT_MOVED': 'The order was not stored',
  'MONITORING_DASHBOARDS.NAME.TOO_SHORT': 'Use at least 3 characters',
  'MONITORING_DASHBOARDS.NAME.TOO_LONG': 'Use at most 255 characters',
  'MONITORING_DASHBOARDS.NAME.ALREADY_EXISTS': 'Another dashboard has this name',
  'MONITORING_DASHBOARDS.WIDGETS.ADD_NEW_WIDGET': 'Add a table',
};

/**
 * Bound to this set, so components of the list import it from here.
 */
export const translate = withTexts(dashboardTexts);

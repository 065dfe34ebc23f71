import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type ScriptLabels = typeof scriptLabels;
declare module '@/platform/texts' {
  interface Texts extends ScriptLabels {}
}

/** What stands in the browser's tab, and on the screens of others: it is there before the screen. */
export const scriptLabels = {
  'SCRIPTS.TITLE': 'Scripts',
  'MANAGE.ASSOCIATE_DRIVER.LABEL': 'Scripts',
  'MANAGE.ASSOCIATE_DRIVER.APPLY_DRIVER': 'Add a script',
  'MANAGE.ASSOCIATE_DRIVER.POPUP.SUBTITLE': 'Reads what the device does not report by itself',
  'SCRIPTS.ON_DEVICE': ({ count }: Record<string, unknown>) =>
    `${figure(count)} ${count === 1 ? 'script runs' : 'scripts run'} on it`,
};

export const translate = withTexts(scriptLabels);

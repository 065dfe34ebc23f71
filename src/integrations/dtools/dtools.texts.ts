/*
 * Holds the English texts of the D-Tools setting and the import, and exports the translate
 * function that their screens use. Most entries are plain strings; those that depend on a number
 * are functions or come from counted.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type DtoolsTexts = typeof dtoolsTexts;
/**
 * Merging the keys into Texts makes them known to the type checker; it has no effect at run time.
 */
declare module '@/platform/texts' {
  interface Texts extends DtoolsTexts {}
}

/**
 * A name in double braces is filled from the parameter of that name, as agentName and time are by
 * ProjectList. Renaming one means changing the caller too.
 */
export const dtoolsTexts = {
  'DTOOLS.SETTING': 'Import of planned projects',
  'DTOOLS.SETTING_NOT_SAVED': 'The setting was not saved',
  'EXTERNAL_INTEGRATIONS.D_TOOLS.INTEGRATION_NOT_ACTIVE': 'Sites offer no import',
  'EXTERNAL_INTEGRATIONS.D_TOOLS.INTEGRATION_ACTIVE':
    'The dashboard of each site leads to the projects in D-Tools',

  'DTOOLS.BACK': 'Dashboard of the site',
  'DTOOLS.ACTIVATE.TITLE': 'Import a project',
  'DTOOLS.ACTIVATE.HINT':
    'The API key of your D-Tools account opens your projects. It is not stored here; your browser can remember it.',
  'DTOOLS.ACTIVATE.USER': 'User',
  'DTOOLS.ACTIVATE.API_KEY': 'API key',
  'DTOOLS.ACTIVATE.SUBMIT': 'Show the projects',
  'DTOOLS.ACTIVATE.LOADER_TEXT': 'Asking D-Tools',
  'DTOOLS.ACTIVATE.ERROR_POPUP.TITLE': 'D-Tools returned no projects',
  'DTOOLS.ACTIVATE.ERROR_POPUP.SUBTITLE': 'Check the API key, and try again.',
  'DTOOLS.ACTIVATE.NOPROJ_POPUP.TITLE': 'There are no projects yet',
  'DTOOLS.ACTIVATE.NOPROJ_POPUP.SUBTITLE': 'Create one in D-Tools, and try again.',
  'DTOOLS.DEMO': 'Some features may not be available',
  'DTOOLS.RETRY': 'Retry',
  'DTOOLS.UPDATED': 'Updated',

  'DTOOLS.PROJECT_LIST.TITLE': 'Which project is {{agentName}}?',
  'DTOOLS.PROJECTS': 'Projects',
  'DTOOLS.READ_AT': 'As of {{time}}',
  'DTOOLS.REFRESH': 'Refresh',
  'DTOOLS.CHOOSE': 'Choose',
  'DTOOLS.NO_PROJECTS': 'There are no projects in D-Tools',

  'DTOOLS.PAIR.HINT':
    'Choose the device that each planned item has become. It takes over name, make, model and room of the item.',
  'DTOOLS.PAIR.ITEMS': counted('planned item', 'planned items'),
  'DTOOLS.PAIR.NO_ITEMS': 'This project has no equipment',
  'DTOOLS.PAIR.NO_DEVICE': 'No device',
  'DTOOLS.PAIR.FIND': 'Search devices',
  'DTOOLS.PAIR.IMPORT': ({ count = 0 }: { count?: number }) => {
    // A count of 0, also the default, gives 'Import', as on the disabled button before anything is
    // paired. 1 gives 'Import for 1 device', and larger counts are formatted by figure.
    if (count === 0) return 'Import';
    return count === 1 ? 'Import for 1 device' : `Import for ${figure(count)} devices`;
  },
  'DTOOLS.PAIR.IMPORTING': 'Importing',
  'DTOOLS.PAIR.IMPORTED': 'Imported',
  'DTOOLS.PAIR.NOT_IMPORTED': 'The project was not imported',
};

/**
 * DTOOLS.NAME is not among these texts; screens that translate it through this function import
 * dtools.labels.texts as well.
 */
export const translate = withTexts(dtoolsTexts);

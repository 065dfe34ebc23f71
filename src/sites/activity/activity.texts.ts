/*
 * Holds the English texts of the activity log, its tabs and its notes, and makes their keys known
 * to the compiler. The type is taken from the object itself, so a new text needs one entry here
 * and no second declaration.
 */
import { withTexts } from '@/platform/texts';

type ActivityTexts = typeof activityTexts;
declare module '@/platform/texts' {
  interface Texts extends ActivityTexts {}
}

/**
 * The part in double braces is a place for a value: DELETE_NOTE.LABEL needs a time, which tells
 * the delete buttons of several notes apart.
 */
export const activityTexts = {
  'REPORT.LOGGING.TITLE': 'Activity',
  'REPORT.LOGGING.EMPTY': 'Nothing has been done here yet',
  'REPORT.LOGGING.EMPTY_HINT':
    'What people do on this site will stand here: restarts, remote connections, notes.',
  'REPORT.LOGGING.NO_CONNECTIONS': 'Nobody has connected remotely yet',
  'REPORT.LOGGING.OLDER': 'Show older activity',
  'REPORT.LOGGING.OUTDATED': 'The latest activity could not be read',
  'REPORT.LOGGING.ADD_NOTE': 'Add note',
  'REPORT.LOGGING.ADD_A_NOTE': 'Add a note',
  'REPORT.LOGGING.DATE_OF_OCCURRENCE': 'When it happened',
  'REPORT.LOGGING.NOTE': 'Note',
  'REPORT.LOGGING.WRITE_NOTE': 'What should your colleagues know?',
  'REPORT.LOGGING.NOT_ADDED': 'The note was not added',
  'REPORT.DEVICE.REMOVED_DEVICE': 'Removed device',
  LOGGING: 'Activity',
  REPORTS: 'Reports',
  EXPORTS: 'Exports',
  LOGGING_NOTE: 'Note',
  VIEW_DEVICE: 'View device',
  'ACTIVITIES.DELETE_NOTE.LABEL': 'Delete the note of {{time}}',
  'ACTIVITIES.DELETE_NOTE.DELETE_NOTE_DESCRIPTION': 'Delete this note?',
  'ACTIVITIES.DELETE_NOTE.SUBTITLE': 'It disappears for everybody who can see this site.',
  'ACTIVITIES.DELETE_NOTE.OK_BUTTON': 'Delete note',
  'ACTIVITIES.DELETE_NOTE.NOT_DELETED': 'The note is still there',
};

/**
 * Components of this folder import this function, which also ties their use of a key to the texts
 * above.
 */
export const translate = withTexts(activityTexts);

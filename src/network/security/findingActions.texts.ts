/*
 * Holds the wording of the dialogs for three sorts of findings: open ports, default passwords and
 * what UPnP offers. Each sort has a dialog to mark as safe, one to unmark and one to delete, and
 * each dialog has a title, a description, a button, a progress text and a success text. The type
 * of the object is merged into Texts, and translate at the end is built from the same object, so a
 * key added there reaches both.
 */
import { withTexts } from '@/platform/texts';

/**
 * Derived from the object, so a key is written down once. The object stands further down, which is
 * fine because typeof in a type is resolved when compiling and reads no value.
 */
type FindingActionTexts = typeof findingActionTexts;
/**
 * Adds to the existing module instead of declaring a new one, because the import above makes this
 * file a module itself.
 */
declare module '@/platform/texts' {
  // Interfaces of the same name merge, so these keys stand beside those that the other text files
  // of this folder add. The body is empty because the keys come from the extended type.
  interface Texts extends FindingActionTexts {}
}

/** What is asked and told when a finding is marked as safe, unmarked or deleted. */
export const findingActionTexts = {
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_SAFE_MODAL.TITLE': 'Mark this port as safe?',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_SAFE_MODAL.DESCRIPTION':
    'Port {{port_number}} is open on purpose, and no longer counts as an issue.',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_SAFE_MODAL.OK_BUTTON': 'Mark as safe',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_SAFE_MODAL.LOADER': 'Marking the port as safe',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_SAFE_MODAL.LOADER_SUCCESS': 'Marked as safe',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_UNSAFE_MODAL.TITLE': 'Look at this port again?',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_UNSAFE_MODAL.DESCRIPTION':
    'Port {{port_number}} will count as an issue again.',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_UNSAFE_MODAL.OK_BUTTON': 'Unmark',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_UNSAFE_MODAL.LOADER': 'Unmarking the port',
  'SECURITY.OPEN_PORT_SCANNER.MARK_AS_UNSAFE_MODAL.LOADER_SUCCESS': 'No longer marked as safe',
  'SECURITY.OPEN_PORT_SCANNER.REMOVE_PORT_MODAL.TITLE': 'Delete this port?',
  'SECURITY.OPEN_PORT_SCANNER.REMOVE_PORT_MODAL.DESCRIPTION':
    'Port {{port_number}} comes back if the next scan finds it open.',
  'SECURITY.OPEN_PORT_SCANNER.REMOVE_PORT_MODAL.OK_BUTTON': 'Delete',
  'SECURITY.OPEN_PORT_SCANNER.REMOVE_PORT_MODAL.REMOVE_LOADER': 'Deleting the port',
  'SECURITY.OPEN_PORT_SCANNER.REMOVE_PORT_MODAL.REMOVE_LOADER_SUCCESS': 'Port deleted',

  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_SAFE_MODAL.TITLE': 'Mark this password as safe?',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_SAFE_MODAL.DESCRIPTION':
    '“{{username}}” on {{device_name}} keeps its default password, and no longer counts as an issue.',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_SAFE_MODAL.OK_BUTTON': 'Mark as safe',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_SAFE_MODAL.LOADER': 'Marking the password as safe',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_SAFE_MODAL.LOADER_SUCCESS': 'Marked as safe',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_UNSAFE_MODAL.TITLE': 'Look at this password again?',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_UNSAFE_MODAL.DESCRIPTION':
    'The default password of “{{username}}” on {{device_name}} will count as an issue again.',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_UNSAFE_MODAL.OK_BUTTON': 'Unmark',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_UNSAFE_MODAL.LOADER': 'Unmarking the password',
  'SECURITY.DEFAULT_PASSWORDS.MARK_AS_UNSAFE_MODAL.LOADER_SUCCESS': 'No longer marked as safe',
  'SECURITY.DEFAULT_PASSWORDS.REMOVE_ISSUE_MODAL.TITLE': 'Delete this finding?',
  'SECURITY.DEFAULT_PASSWORDS.REMOVE_ISSUE_MODAL.DESCRIPTION':
    'It comes back if “{{username}}” on {{device_name}} still has its default password at the next scan.',
  'SECURITY.DEFAULT_PASSWORDS.REMOVE_ISSUE_MODAL.OK_BUTTON': 'Delete',
  'SECURITY.DEFAULT_PASSWORDS.REMOVE_ISSUE_MODAL.REMOVE_LOADER': 'Deleting the finding',
  'SECURITY.DEFAULT_PASSWORDS.REMOVE_ISSUE_MODAL.REMOVE_LOADER_SUCCESS': 'Finding deleted',

  'SECURITY.UPNP_FORWARDS.MARK_AS_SAFE_MODAL.TITLE': 'Mark this as safe?',
  'SECURITY.UPNP_FORWARDS.MARK_AS_SAFE_MODAL.DESCRIPTION':
    'The gateway offers this on purpose, and it no longer counts as an issue.',
  'SECURITY.UPNP_FORWARDS.MARK_AS_SAFE_MODAL.OK_BUTTON': 'Mark as safe',
  'SECURITY.UPNP_FORWARDS.MARK_AS_SAFE_MODAL.LOADER': 'Marking as safe',
  'SECURITY.UPNP_FORWARDS.MARK_AS_SAFE_MODAL.LOADER_SUCCESS': 'Marked as safe',
  'SECURITY.UPNP_FORWARDS.MARK_AS_UNSAFE_MODAL.TITLE': 'Look at this again?',
  'SECURITY.UPNP_FORWARDS.MARK_AS_UNSAFE_MODAL.DESCRIPTION':
    'What UPnP offers on {{device_name}} will count as an issue again.',
  'SECURITY.UPNP_FORWARDS.MARK_AS_UNSAFE_MODAL.OK_BUTTON': 'Unmark',
  'SECURITY.UPNP_FORWARDS.MARK_AS_UNSAFE_MODAL.LOADER': 'Unmarking the finding',
  'SECURITY.UPNP_FORWARDS.MARK_AS_UNSAFE_MODAL.LOADER_SUCCESS': 'No longer marked as safe',
  'SECURITY.UPNP_FORWARDS.REMOVE_ISSUE_MODAL.TITLE': 'Delete this finding?',
  'SECURITY.UPNP_FORWARDS.REMOVE_ISSUE_MODAL.DESCRIPTION':
    'It comes back if the next scan finds it on {{device_name}}.',
  'SECURITY.UPNP_FORWARDS.REMOVE_ISSUE_MODAL.OK_BUTTON': 'Delete',
  'SECURITY.UPNP_FORWARDS.REMOVE_ISSUE_MODAL.REMOVE_LOADER': 'Deleting the finding',
  'SECURITY.UPNP_FORWARDS.REMOVE_ISSUE_MODAL.REMOVE_LOADER_SUCCESS': 'Finding deleted',
};

/**
 * The placeholders to fill differ: port descriptions take port_number, those on passwords take
 * username and device_name, and for UPnP the text for marking takes none while the other two take
 * device_name. Key names differ as well: a port is deleted under REMOVE_PORT_MODAL, the others
 * under REMOVE_ISSUE_MODAL, and deletions have REMOVE_LOADER where the marking dialogs have
 * LOADER.
 */
export const translate = withTexts(findingActionTexts);

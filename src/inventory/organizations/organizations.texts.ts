/*
 * Holds the words for everything people read about organizations, from the table to the side
 * panels and dialogs, and makes the translate function for them. A text is a plain string, a
 * string with places in double braces to fill in, or a function of a count where the wording
 * depends on a number. The type of the dictionary is merged into the platform's Texts, so the keys
 * are known to the compiler from this one object. Code of this feature takes translate from here,
 * as useTakenName does.
 */
import { counted } from '@/platform/counted';
import { type Dictionary, withTexts } from '@/platform/texts';

/**
 * Read off the object, so a key added there is in Texts without a second list. The alias is needed
 * because an interface can extend a named type, but not a typeof expression.
 */
type OrganizationsTexts = typeof organizationsTexts;
/**
 * Merges with the interface that the platform module declares, so the path must lead to that same
 * module. It exists for the compiler only and leaves nothing behind at run time.
 */
declare module '@/platform/texts' {
  interface Texts extends OrganizationsTexts {}
}

/**
 * Shared by the delete button and the question that follows it, so both name the same number in
 * the same way. Texts that consist of nothing but a counted noun hand counted(...) straight to
 * their key.
 */
const organizations = counted('organization', 'organizations');

/**
 * satisfies checks each entry against Dictionary but keeps the exact keys, which
 * OrganizationsTexts is made of; a type annotation would lose them. The names in double braces,
 * such as siteName or organizationName, are what callers have to fill in, so rename them on both
 * sides. Two functions choose by count themselves: LINK_SITES.SUBMIT drops the number at 0 and
 * says "Add sites", and CONFIRM_DELETE speaks of "Its contacts" at exactly 1 and of "Their
 * contacts" at any other number, 0 included.
 */
export const organizationsTexts = {
  'INVENTORY_DASHBOARD.ORGANIZATIONS.NAME': 'Organization Name',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NAME': 'Name',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES': 'Total Sites',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.OFFLINE_SITES': 'Offline Sites',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.NO_OFFLINE_SITES': 'All sites online',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.WITH_OFFLINE_SITES': 'With sites offline',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS': 'Contacts',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE': 'Organization ID',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE_HINT':
    'What you call it elsewhere, such as a customer number',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.SEARCH': 'Search organizations',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.REVIEW': 'Review',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT': 'Edit',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.HEADER.TOTAL_COUNT': 'Organizations',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.SITES_WITHOUT_ORGANIZATION': 'Sites without one',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.NONE': 'No organizations yet',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.NONE_HINT':
    'An organization puts the sites of a customer together, with the people to turn to.',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CREATE_ORGANIZATION': 'Add an organization',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.NOT_CREATED': 'The organization was not added',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.ORGANIZATION_NAME_ALREADY_EXISTS':
    'Another organization has this name',
  I_LL_DO_IT_LATER: 'Later',
  ASSIGN: 'Assign',
  CANNOT_EDIT_SHARED_AGENT: 'Only the owner of the site can do this',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_AGENT_TO_ORG_MODAL.TITLE': 'Assign {{siteName}}',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_AGENT_TO_ORG_MODAL.SUBTITLE':
    'Choose the organization that it belongs to.',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_AGENT_TO_ORG_MODAL.FILTER_PLACEHOLDER':
    'Search by name or ID',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_AGENT_TO_ORG_MODAL.NOT_ASSIGNED':
    '{{siteName}} was not assigned',

  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.TITLE': 'Sites of {{organizationName}}',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.HINT':
    'Choose from the sites that belong to no organization yet.',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.SEARCH': 'Search sites',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.NONE': 'Every site belongs to an organization',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.NO_MATCH': 'No such site without an organization',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.SUBMIT': ({ count }) =>
    count ? `Add ${counted('site', 'sites')({ count })}` : 'Add sites',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.LINK_SITES.REFUSED': counted(
    'site was not added',
    'sites were not added',
  ),

  'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.TITLE': 'Sites of {{organizationName}}',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.ADD_SITES_ORGANIZATION': 'Add sites',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.NO_SITES':
    'No site belongs to this organization',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.REMOVE': 'Take {{name}} out',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.TOTAL_SITES_SIDE_PANEL.NOT_REMOVED':
    'The site still belongs to the organization',

  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.TITLE': 'Contacts of {{organizationName}}',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.ADD_CONTACT_ORGANIZATION': 'Add a contact',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.NO_CONTACT': 'Nobody to turn to yet',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.NAME': 'Name',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.MAIL': 'E-mail',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.WRONG_MAIL':
    'Enter a complete address, like name@company.com',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.MOBILE': 'Mobile phone',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.PHONE': 'Phone',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.SET_MOBILE': 'Add a mobile phone',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.SET_PHONE': 'Add a phone',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.EDIT': 'Edit {{name}}',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.DELETE': 'Delete {{name}}',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.NOT_SAVED':
    'The contact was not saved',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.DELETE_CONTACT':
    'Delete this contact?',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.CONTACTS_SIDE_PANEL.CONTACT.NOT_DELETED':
    'The contact was not deleted',

  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.SELECTED': counted(
    'organization selected',
    'organizations selected',
  ),
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.EDIT_NAME': 'Rename the organization',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NOT_RENAMED':
    'The organization was not renamed',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.EDIT_EXT_REF': 'Change your reference',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.REFERENCE_NOT_CHANGED':
    'The reference was not changed',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.CHANGED': counted(
    'organization changed',
    'organizations changed',
  ),
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NOT_CHANGED': counted(
    'organization was not changed',
    'organizations were not changed',
  ),
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.DELETE_N_ORGANIZATION': ({ count }) =>
    `Delete ${organizations({ count })}`,
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.DELETE_LAST_ORG':
    'One organization has to stay',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.DELETE_ORGANIZATION': ({ count }) =>
    `Delete ${organizations({ count })}?`,
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.CONFIRM_DELETE': ({ count }) =>
    count === 1
      ? 'Its contacts go too. Its sites stay, and belong to no organization.'
      : 'Their contacts go too. Their sites stay, and belong to no organization.',
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.DELETED': counted(
    'organization deleted',
    'organizations deleted',
  ),
  'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NOT_DELETED': counted(
    'organization was not deleted',
    'organizations were not deleted',
  ),
  'ERROR_CODES.ORGANIZATION_HAS_ENDPOINT': 'Endpoints still belong to it. Remove them first.',
} satisfies Dictionary;

/**
 * Runs as soon as the module is loaded. Whoever imports translate from here has thereby handed the
 * dictionary to withTexts before asking for the first text.
 */
export const translate = withTexts(organizationsTexts);

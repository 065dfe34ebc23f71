/*
 * Holds the words of the documentation screens and hands them to the shared texts. An entry is a
 * plain sentence, a sentence with places in double braces, or a function where the wording depends
 * on what is passed, such as one or many, on or off, or the right article. The words for an asset
 * or an organization are entries of their own, because each system calls them differently, and
 * they are passed into the other sentences as names. The type of the table is merged into the
 * shared `Texts`, so its keys are checked wherever texts are looked up by them.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { indefiniteArticle } from '@/platform/indefiniteArticle';
import { withTexts } from '@/platform/texts';

/**
 * Derived from the table itself, so a new entry is known to the types without being listed twice.
 * It may stand above the table, because a type needs no value at run time.
 */
type DocumentationTexts = typeof documentationTexts;
/**
 * Adds to the module's own declarations instead of replacing them. That works because this file
 * has imports and is therefore a module itself.
 */
declare module '@/platform/texts' {
  // The body stays empty, as all keys come in through `extends`. They share one space with the
  // keys of other tables, documentation.labels.texts.ts among them: the same key with a different
  // type in two tables would not compile. This matters most for the two keys without a prefix,
  // `MATCHED` and `UNMATCHED`.
  interface Texts extends DocumentationTexts {}
}

/**
 * What the functions below may be given. All of it is optional, since one sentence needs a few of
 * these and no sentence needs them all. The compiler therefore doesn't notice a forgotten name,
 * and a template would print it as the word 'undefined'. Whoever adds a name to a sentence has to
 * pass it at each call.
 */
interface Names {
  site?: unknown;
  /**
   * The one name with a fallback: without it, MATCHES_END says that the site is linked with 'an
   * organization', or whatever the system calls it.
   */
  linked?: unknown;
  documentationName?: unknown;
  /**
   * The plural, also used for a count of 0. The singular `asset` is taken for exactly 1: 'Create 1
   * configuration', but 'Create 12 configurations'.
   */
  assets?: unknown;
  asset?: unknown;
  /**
   * LINK, LINK_SITE and MATCHES_END put an article before it and so need the bare word, such as
   * 'customer'. CREATE_ASSETS_SURE prints it as it comes after 'for', and needs a phrase that
   * reads well there.
   */
  organization?: unknown;
  device?: unknown;
  /**
   * A number, because it is compared with 1 strictly: the text '1' would be told in the plural.
   * Where a function gives no default, as in REMOVE_MATCHES_SURE, an absent count reads as many.
   */
  count?: number;
}

/**
 * Kept apart from the table because it is just the end of a sentence: the button puts 'Remove'
 * before it, so a count of 39 reads 'Remove 39 matches'. It takes the same object of names as the
 * entries do, and picks the count out of it.
 */
const matches = counted('match', 'matches');

/**
 * Places in double braces are filled by name: with `documentationName` as 'Syncro MSP', CONNECTED
 * reads 'Connected with Syncro MSP'. The name in the braces has to be spelled as the callers spell
 * it. Keys are also passed around as plain strings, for example as the `failed` text of a form or
 * the name of an integration box, so renaming one means following it there. The tests look for
 * many of these sentences word by word, and change along with them.
 */
export const documentationTexts = {
  'EXTERNAL_INTEGRATIONS.IT_GLUE.NAME': 'IT Glue',
  'EXTERNAL_INTEGRATIONS.SYNCROMSP.NAME': 'Syncro MSP',
  'DOCUMENTATION.CONNECTWISE': 'ConnectWise',
  'DOCUMENTATION.WORDS.ASSET': 'asset',
  'DOCUMENTATION.WORDS.ASSETS': 'assets',
  'DOCUMENTATION.WORDS.CONFIGURATION': 'configuration',
  'DOCUMENTATION.WORDS.CONFIGURATIONS': 'configurations',
  'DOCUMENTATION.WORDS.ORGANIZATION': 'organization',
  'DOCUMENTATION.WORDS.CUSTOMER': 'customer',
  'DOCUMENTATION.WORDS.COMPANY': 'company',
  'DOCUMENTATION.WORDS.LOCATION': 'Location',
  'DOCUMENTATION.WORDS.SITE': 'Site',

  'DOCUMENTATION.SITES': 'Sites',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_FIELDS.TAB': 'Fields',
  'DOCUMENTATION.CONNECTION': 'Connection',

  'EXTERNAL_INTEGRATIONS.IT_GLUE.SECONDARY_DESCRIPTION':
    'Keep sites and devices the same here and in IT Glue. You find the API key there under Account, Settings, API keys.',
  'EXTERNAL_INTEGRATIONS.SYNCROMSP.SECONDARY_DESCRIPTION':
    'Keep sites and devices the same here and in Syncro MSP. You find the token there under Admin, API tokens.',
  'EXTERNAL_INTEGRATIONS.CONNECTWISE_MANAGE.SECONDARY_DESCRIPTION':
    'Keep sites and devices the same here and in ConnectWise. The keys belong to an API member there.',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.API_KEY_VALUE_ERROR.TITLE': 'IT Glue does not take this API key',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.API_KEY_VALUE_ERROR.DESCRIPTION':
    'Copy it again, and see that it has not expired there.',
  'EXTERNAL_INTEGRATIONS.SYNCROMSP.INVALID_LOGIN.TITLE': 'Syncro MSP does not take this token',
  'EXTERNAL_INTEGRATIONS.SYNCROMSP.INVALID_LOGIN.DESCRIPTION':
    'See that the address is that of your account, and that the token may read customers and assets.',
  'EXTERNAL_INTEGRATIONS.CONNECTWISE_MANAGE.CREDENTIALS_ERROR.TITLE':
    'ConnectWise does not take these keys',
  'DOCUMENTATION.API_KEY': 'API key',
  'DOCUMENTATION.API_URL': 'Address of your account',
  'DOCUMENTATION.BEARER_TOKEN': 'API token',
  'DOCUMENTATION.COMPANY_NAME': 'Company name',
  'DOCUMENTATION.API_ENDPOINT': 'Address of the API',
  'DOCUMENTATION.PUBLIC_KEY': 'Public key',
  'DOCUMENTATION.PRIVATE_KEY': 'Private key',
  'DOCUMENTATION.CONNECT': 'Connect',
  'DOCUMENTATION.NOT_CONNECTED': 'It was not connected',
  'DOCUMENTATION.CONNECTED_MEANWHILE':
    '{{documentationName}} has been connected in the meantime, and that connection holds.',
  'DOCUMENTATION.CONNECTED': 'Connected with {{documentationName}}',
  'DOCUMENTATION.REMOVE': 'Remove the connection',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_INTEGRATION.TITLE':
    'Remove the connection with {{documentationName}}?',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_INTEGRATION.DESCRIPTION':
    'Sites and devices are no longer linked with {{documentationName}}, and nothing is synced. What is documented there stays.',
  'DOCUMENTATION.NOT_REMOVED': 'The connection was not removed',
  'DOCUMENTATION.YES_REMOVE': 'Yes, remove',

  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.ASSOCIATIONS_PAGE.DESCRIPTION': ({
    documentationName,
    organization,
    assets,
  }: Names) =>
    `Link each site to its ${organization} in ${documentationName}. Then match its devices with the ${assets} there.`,
  'DOCUMENTATION.SEARCH_SITES': 'Search sites',
  'DOCUMENTATION.ALL': 'All',
  'DOCUMENTATION.LINKED': 'Linked',
  'DOCUMENTATION.UNLINKED': 'Not linked',
  'DOCUMENTATION.SITE': 'Site',
  'DOCUMENTATION.LAST_SYNC': 'Last sync',
  'DOCUMENTATION.AUTO': 'Auto',
  'DOCUMENTATION.DEVICES_OF': counted('device', 'devices', 'No devices'),
  'DOCUMENTATION.NO_SITE': 'You have no sites of your own',
  'DOCUMENTATION.NO_SITE_FOUND': 'No site fits',
  'DOCUMENTATION.LINK': ({ organization }: Names) => `Link to ${withArticle(organization)}`,
  'DOCUMENTATION.LINK_SITE': ({ organization }: Names) => `Choose ${withArticle(organization)}`,
  'DOCUMENTATION.FIND': 'Search by name',
  'DOCUMENTATION.NOT_LINKED': 'The site was not linked',
  'DOCUMENTATION.LINK_IT': 'Link',
  'DOCUMENTATION.CHANGE': 'Choose another {{organization}}',
  'DOCUMENTATION.MATCHES_END': ({ site, linked, organization }: Names) =>
    `${site} is linked with ${linked ?? withArticle(organization)}. With another one the matches of its devices end. Both keep what they have documented.`,
  'DOCUMENTATION.NONE_FOUND': 'Nothing has this name',
  'DOCUMENTATION.NO_ORGANIZATION': '{{documentationName}} has no {{organization}} yet',
  'DOCUMENTATION.UNKNOWN_NAME': 'Name not known',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.NOT_ASSIGNED': 'not assigned',
  'DOCUMENTATION.LOCATION_TITLE': 'Where is {{site}}?',
  'DOCUMENTATION.NO_LOCATION': 'Not assigned',
  'DOCUMENTATION.LOCATION_NOT_SAVED': 'The location was not saved',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.FAILED_SYNC': 'Failed',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.IN_PROGRESS': 'In progress',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.LAST_SYNC': 'Synced',
  'DOCUMENTATION.NEVER_SYNCED': 'Never',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCHED_DEVICES.NO_DEVICES_TO_MATCH': 'No important devices',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCHED_DEVICES.ALL_MATCHED': 'All matched',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCHED_DEVICES.X_MATCHED': '{{count}} matched',
  'DOCUMENTATION.MATCH_DEVICES': 'Match devices',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.AUTOSYNC.TOGGLE_POPUP.TITLE': ({
    status,
    site,
  }: {
    /**
     * The state that is being asked for, not the one that holds: true asks whether to begin, and
     * false or nothing asks whether to stop.
     */
    status?: unknown;
    /**
     * Printed as it comes, in both questions.
     */
    site?: unknown;
  }) => (status ? `Sync ${site} by itself?` : `Stop syncing ${site} by itself?`),
  'EXTERNAL_INTEGRATIONS.IT_GLUE.AUTOSYNC.TOGGLE_POPUP.DESCRIPTION': ({
    status,
  }: {
    /**
     * Has to be the same value that the title gets, or the question would speak of starting and
     * the explanation of stopping.
     */
    status?: unknown;
  }) =>
    status
      ? 'From then on fields are overwritten without a question, in the direction that each has under "Fields".'
      : 'From then on fields change only when you start a sync.',
  'DOCUMENTATION.AUTO_OF': 'Sync {{site}} by itself',
  'DOCUMENTATION.AUTO_NOT_CHANGED': 'The automatic sync was not changed',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_ORGANIZATION.TITLE':
    'Remove the link of {{site}}?',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_ORGANIZATION.DESCRIPTION':
    'Nothing is synced any more, and the matches of its devices end. {{documentationName}} keeps everything that is documented there.',
  'DOCUMENTATION.UNLINKING': 'Remove the link',
  'DOCUMENTATION.UNLINK': 'Remove the link of {{site}}',
  'DOCUMENTATION.NOT_UNLINKED': 'The link was not removed',
  'DOCUMENTATION.SYNC': ({ count = 0 }: Names) =>
    count === 1 ? 'Sync 1 site' : `Sync ${figure(count)} sites`,
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.TITLE':
    'Sync with {{documentationName}}',
  'DOCUMENTATION.SYNCS_STARTING': ({ count, total }: { count?: number; total?: number }) =>
    `${figure(count)} of ${figure(total)} started`,
  'DOCUMENTATION.SYNCS_STARTED': counted('sync started', 'syncs started'),
  'DOCUMENTATION.SYNC_HINT': ({ count = 0 }: Names) =>
    `For all matched devices of ${count === 1 ? 'the site' : `the ${figure(count)} sites`}, and the fields that are on under "Fields". What is overwritten can't be brought back.`,
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.TO_SYSTEM':
    'Overwrite {{documentationName}} with what stands here',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.FROM_SYSTEM':
    'Overwrite what stands here with {{documentationName}}',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.AS_USER':
    'Each field in its own direction',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.SOMETHING_WRONG': ({
    count = 0,
  }: Names) => (count === 1 ? 'A sync was not started' : `${figure(count)} syncs were not started`),

  'DOCUMENTATION.SITE_NOT_LINKED': 'This site is not linked with {{documentationName}}',
  'DOCUMENTATION.TO_SITES': 'See all sites',
  UNMATCHED: 'Unmatched',
  MATCHED: 'Matched',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_CONFIGURATION.NO_DEVICE_FOUND':
    'No device was found on this site yet',
  'DOCUMENTATION.CHOOSE_ASSET': ({ asset }: Names) => `Choose ${withArticle(asset)}`,
  'DOCUMENTATION.ASSET_OF': ({ asset, device }: Names) => `Which ${asset} is ${device}?`,
  'DOCUMENTATION.MATCH': 'Match',
  'DOCUMENTATION.NOT_MATCHED': 'The device was not matched',
  'DOCUMENTATION.NO_ASSET': 'There are no {{assets}} yet. Tick devices in the list to create them.',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.CONFIGURATION_POPUP.ALREADY_MAPPED':
    'Already matched at',
  'DOCUMENTATION.ANOTHER_SITE': 'another site',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.CONFIGURATION_BULK_POPUP.REMOVE_MATCH': (
    names: Names,
  ) => `Remove ${matches(names)}`,
  'DOCUMENTATION.REMOVE_MATCHES_SURE': ({ count, documentationName }: Names) =>
    `${count === 1 ? 'The device is' : 'The devices are'} no longer synced. ${documentationName} keeps what is documented there.`,
  'DOCUMENTATION.MATCHES_REMOVED': counted('match removed', 'matches removed'),
  'DOCUMENTATION.MATCHES_NOT_REMOVED': counted('match was not removed', 'matches were not removed'),
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.CONFIGURATION_BULK_POPUP.NEW_CONFIGURATIONS_BUTTON':
    ({ count = 0, asset, assets }: Names) =>
      `Create ${figure(count)} ${count === 1 ? asset : assets}`,
  'DOCUMENTATION.CREATE_ASSETS_SURE': ({
    count = 0,
    asset,
    assets,
    documentationName,
    organization,
  }: Names) =>
    `${figure(count)} new ${count === 1 ? asset : assets} for ${organization} in ${documentationName}. They can only be deleted there.`,
  'DOCUMENTATION.ASSETS_CREATED': counted('device matched', 'devices matched'),
  'DOCUMENTATION.ASSETS_NOT_CREATED': counted('device was not matched', 'devices were not matched'),
  'DOCUMENTATION.MATCHED_ALREADY': counted(
    'device was matched already',
    'devices were matched already',
  ),
  'DOCUMENTATION.YES_CREATE': 'Yes, create',
  'DOCUMENTATION.THE': 'the {{word}}',
  'DOCUMENTATION.PROGRESS': ({ ended, total }: { ended?: number; total?: number }) =>
    `Changing matches: ${figure(ended)} of ${figure(total)}`,
  'DOCUMENTATION.GOES_ON': 'It goes on when you leave this screen',

  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.SUBTITLE':
    'What a sync writes, and where',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.FIELDS': 'Here',
  'DOCUMENTATION.DIRECTION': 'Direction',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.SYSTEM_FIELDS':
    'In {{documentationName}}',
  'DOCUMENTATION.FIELD_SYNC': 'Sync',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.DIRECTION.TO_DOC_SYSTEM':
    'To {{documentationName}}',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.DIRECTION.FROM_DOC_SYSTEM':
    'From {{documentationName}}',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.NO_SWITCH_DIRECTION_POPUP.TITLE':
    'This field is off',
  'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.NO_SWITCH_DIRECTION_POPUP.MESSAGE':
    'Switch it on before you change its direction.',
  'DOCUMENTATION.FIELD_NOT_CHANGED': 'The field was not changed',
  'DOCUMENTATION.NO_FIELDS': 'There are no fields to sync',
  'DOCUMENTATION.FIELD.STATUS': 'Current status',
  'DOCUMENTATION.FIELD.MAC_ADDRESS': 'MAC address',
  'EXTERNAL_INTEGRATIONS.IT_GLUE.MATCH_FIELDS.IP_ADDRESS': 'IP address',
};

/**
 * Puts the fitting article before a word: 'organization' becomes 'an organization'. The whole
 * result is set in lower case, the word included, so this suits common nouns and would spoil a
 * proper name. It may stand below the table because the entries call it when a text is asked for;
 * a call while the table is being built would throw, as the constant would not be set yet.
 */
const withArticle = (word: unknown) => indefiniteArticle(String(word)).toLowerCase();

/**
 * Comes last, since it needs the finished table. It runs when this file is loaded, so an import
 * for its effect alone is enough to bring the texts in, as documentation.parts.ts does.
 */
export const translate = withTexts(documentationTexts);

/**
 * Flattens names grouped by type into one list of pairs, in the order written here; a name must
 * stand under its type to get the right one.
 */
const TYPES = {
  DOCUMENTATION_SYSTEM: ['ITGLUE', 'CONNECTWISE_DOC', 'SYNCROMSP_DOC'],
  TICKETING_SYSTEM: [
    'AUTOTASK',
    'CONNECTWISE',
    'FRESHDESK',
    'FRESHSERVICE',
    'HALOPSA',
    'KASEYA',
    'Q360',
    'REPAIRSHOPR',
    'SERVICENOW',
    'SYNCROMSP',
    'ZENDESK',
  ],
  OTHER_INTEGRATION: ['MERAKI_CLOUD', 'UBIQUITI_UNIFI_CONTROLLER'],
};

/** The systems a site can be connected with. */
export const SOFTWARE_INTEGRATIONS = Object.entries(TYPES).flatMap(([type, names]) =>
  names.map((name) => ({ type, name })),
);

import { MAIL_ADDRESS } from '@/kit/form/isMailAddress';

/**
 * The kinds of contact channels, with all that is said about them. It comes with the first screen of a site,
 * so it imports only what is there by then.
 */
const ADDRESS = /^https?:\/\/[^\s/]+\S*$/i;
const ADDRESS_PROBLEM =
  'Enter a complete address, like https://company.com/alerts, of at most 255 characters';

/** The names of the ticketing systems, as channels have them in `endpoint`. */
export const TICKETING_SYSTEM_LABELS = {
  autotask: 'Autotask',
  connectwise: 'ConnectWise',
  freshdesk: 'Freshdesk',
  freshservice: 'Freshservice',
  halopsa: 'HaloPSA',
  kaseya: 'Kaseya BMS',
  q360: 'Q360',
  repairshopr: 'RepairShopr',
  servicenow: 'ServiceNow',
  syncromsp: 'SyncroMSP',
  zendesk: 'Zendesk',
} as const;

export const CONTACT_CHANNELS_TYPES = {
  EMAIL: {
    id: 'EMAIL',
    label: 'E-mail',
    icon: 'mail',
    addLabel: 'Add an address',
    addTitle: 'Add an e-mail address',
    /** The label of the field that takes the endpoint. */
    addPlaceHolder: 'E-mail address',
    /** What a new endpoint must match. */
    fieldRegex: MAIL_ADDRESS,
    errorMessage: 'Enter a complete address, like name@company.com',
    /** What it is called in the question before it is deleted. */
    removeLabel: 'e-mail address',
  },
  TICKETING_SYSTEM: {
    id: 'TICKETING_SYSTEM',
    label: 'Ticket system',
    icon: 'ticketing-system',
    channels: {
      autotask: { icon: 'autotask' },
      connectwise: { icon: 'connectwise-manage' },
      freshdesk: { icon: 'freshdesk' },
      freshservice: { icon: 'freshservice' },
      halopsa: { icon: 'halopsa' },
      kaseya: { icon: 'kaseyabms' },
      q360: { icon: 'q360' },
      repairshopr: { icon: 'repairshopr' },
      servicenow: { icon: 'servicenow' },
      syncromsp: { icon: 'syncromsp' },
      zendesk: { icon: 'zendesk' },
    },
    addLabel: 'Add a ticket system',
    addTitle: 'Add a ticket system',
    addPlaceHolder: 'Ticket system',
    fieldRegex: /^[a-z0-9]+$/,
    errorMessage: 'Choose a ticket system',
    removeLabel: 'ticket system',
  },
  SLACK: {
    id: 'SLACK',
    label: 'Slack',
    icon: 'slack',
    addLabel: 'Add a room',
    addTitle: 'Add a Slack room',
    addPlaceHolder: 'Webhook address',
    fieldRegex: ADDRESS,
    errorMessage: ADDRESS_PROBLEM,
    removeLabel: 'Slack room',
  },
  MICROSOFT_TEAMS: {
    id: 'MICROSOFT_TEAMS',
    label: 'Microsoft Teams',
    icon: 'ms-teams',
    addLabel: 'Add a room',
    addTitle: 'Add a Microsoft Teams room',
    addPlaceHolder: 'Webhook address',
    fieldRegex: ADDRESS,
    errorMessage: ADDRESS_PROBLEM,
    removeLabel: 'Microsoft Teams room',
  },
  TELEGRAM: {
    id: 'TELEGRAM',
    label: 'Telegram',
    icon: 'telegram',
    addLabel: 'Add a chat',
    addTitle: 'Add a Telegram chat',
    addPlaceHolder: 'Token',
    fieldRegex: /\S/,
    errorMessage: 'Enter the token of your bot',
    removeLabel: 'Telegram chat',
  },
  WEBHOOK: {
    id: 'WEBHOOK',
    label: 'Webhook',
    icon: 'webhooks-shape',
    addLabel: 'Add a webhook',
    addTitle: 'Add a webhook',
    addPlaceHolder: 'Webhook address',
    fieldRegex: ADDRESS,
    errorMessage: ADDRESS_PROBLEM,
    removeLabel: 'webhook',
  },
} as const;

export type ContactChannelType = keyof typeof CONTACT_CHANNELS_TYPES;
/** Those that people add with a form; ticket systems are connected in a way of their own. */
export type AddedChannelType = Exclude<ContactChannelType, 'TICKETING_SYSTEM'>;
export type TicketingSystem = keyof typeof TICKETING_SYSTEM_LABELS;

/** In the order in which people see them. */
export const ORDERED_TICKETING_SYSTEMS = (
  Object.keys(TICKETING_SYSTEM_LABELS) as TicketingSystem[]
).map((id) => ({ id }));
export const ORDERED_MESSAGING_SERVICES = [
  { id: 'SLACK' },
  { id: 'MICROSOFT_TEAMS' },
  { id: 'TELEGRAM' },
] as const;

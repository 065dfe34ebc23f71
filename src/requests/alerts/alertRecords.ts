import { soundRecords } from '@/api/soundRecords';
/** Where alerts are sent. */
export interface CommunicationChannel {
  id: number;
  type: 'EMAIL' | 'SLACK' | 'MICROSOFT_TEAMS' | 'TELEGRAM' | 'WEBHOOK' | 'TICKETING_SYSTEM';
  /** The name that its owner gave it. */
  description: string;
  /** An address; of a ticketing system its name, such as "zendesk". */
  endpoint: string;
  connection?: Record<string, unknown>;
  connection_data?: { channel_id?: string };
}

/** What a form sends to create a channel; the service gives the id. */
export type NewChannel = Omit<CommunicationChannel, 'id'> & { id?: number };

/** What can be changed about a shared alert. */
export interface EventProfileChanges {
  name: string;
  is_enabled: boolean;
  tag: string;
  events: string[];
}

/** A shared alert, as the service sends it. */
export interface EventProfileRecord extends EventProfileChanges {
  id: number;
  description?: string;
  channels?: ChannelReferences;
}

/** Contact channels, or only their ids. */
export type ChannelReferences = readonly (number | { id: number })[];

export const idsOf = (channels?: ChannelReferences | null): number[] =>
  soundRecords(channels, 'The channels of an alert').map((channel) =>
    typeof channel === 'number' ? channel : channel.id,
  );

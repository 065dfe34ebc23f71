import { noteWrite } from '@/domain/core/acceptedWrites';
import { Live } from '@/platform/live';
import { translate } from '@/platform/texts';
import {
  eventProfileChannelHandler,
  eventProfileHandler,
} from '@/requests/alerts/alertingHandlers';
import type {
  CommunicationChannel,
  EventProfileChanges,
  EventProfileRecord,
} from '@/requests/alerts/alertRecords';
import { eventsOf } from './alertEvents';

interface ChannelOwner {
  communicationChannels?: CommunicationChannel[];
}

/** A shared alert: a named set of events that is told to a set of contact channels. */
export class EventProfile extends Live {
  static readonly className = 'EventProfile';
  readonly className = EventProfile.className;
  readonly id: number;
  name: string;
  description?: string;
  is_enabled: boolean;
  tag: string;
  events: string[];
  /** Of all that it is connected to, also of channels that are no longer among the owner's. */
  channelIds: readonly number[];
  readonly #owner: ChannelOwner;

  constructor(record: EventProfileRecord, owner: ChannelOwner) {
    super();
    this.#owner = owner;
    this.id = record.id;
    this.name = record.name;
    this.description = record.description;
    this.is_enabled = record.is_enabled;
    this.tag = record.tag;
    this.events = record.events;
    this.channelIds = (record.channels ?? []).map((channel) =>
      typeof channel === 'number' ? channel : channel.id,
    );
  }

  /** Those of the owner's channels that are told; a channel that was deleted is gone here as well. */
  get channels(): CommunicationChannel[] {
    const all = this.#owner.communicationChannels ?? [];
    return all.filter(({ id }) => this.channelIds.includes(id));
  }

  get translatedEvents(): string[] {
    const known = eventsOf();
    const names = known
      .filter(({ id }) => this.events.includes(id))
      .map(({ name }) => translate(name));
    // The service may learn to watch more than this application has words for.
    return [...names, ...this.events.filter((event) => known.every(({ id }) => id !== event))];
  }

  hasDeviceEvents(): boolean {
    return this.#hasEventsOf('device');
  }
  hasAgentEvents(): boolean {
    return this.#hasEventsOf('agent_');
  }

  async update(changes: EventProfileChanges): Promise<void> {
    await eventProfileHandler.updateEventProfile(this.id, changes);
    noteWrite('shared alerts');
    Object.assign(this, changes);
  }

  enable(): Promise<void> {
    return this.#switch(true);
  }
  disable(): Promise<void> {
    return this.#switch(false);
  }

  async addCommunicationChannel({ id }: Pick<CommunicationChannel, 'id'>): Promise<void> {
    await eventProfileChannelHandler.connectChannel(this.id, id);
    noteWrite('shared alerts');
    this.channelIds = [...this.channelIds, id];
  }

  async removeCommunicationChannel({ id }: Pick<CommunicationChannel, 'id'>): Promise<void> {
    await eventProfileChannelHandler.deleteChannel(this.id, id);
    noteWrite('shared alerts');
    this.forgetChannel(id);
  }

  /** The service has disconnected it already. */
  forgetChannel(channelId: number): void {
    this.channelIds = this.channelIds.filter((id) => id !== channelId);
  }

  #switch(is_enabled: boolean): Promise<void> {
    const { name, tag, events } = this;
    return this.update({ name, tag, events, is_enabled });
  }

  #hasEventsOf(prefix: string): boolean {
    return this.events.some((id) => id.startsWith(prefix));
  }
}

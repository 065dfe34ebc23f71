import { changeRecord } from '@/api/changeRecord';
import { noteWrite } from '@/domain/core/acceptedWrites';
import { Live } from '@/platform/live';
import { translate } from '@/platform/texts';
import { eventProfileHandler } from '@/requests/alerts/alertingHandlers';
import {
  type CommunicationChannel,
  type EventProfileChanges,
  type EventProfileRecord,
  idsOf,
} from '@/requests/alerts/alertRecords';
import { eventProfileChannelHandler } from '@/requests/alerts/sharedAlertBindings';
import { knownTag } from './alertColors';
import { eventsOf } from './alertEvents';

interface ChannelOwner {
  communicationChannels?: CommunicationChannel[];
}

/** A shared alert: a named set of events that is told to a set of contact channels. */
export class EventProfile extends Live {
  static readonly className = 'EventProfile';
  readonly className = EventProfile.className;
  readonly id: number;
  name!: string;
  description?: string;
  is_enabled!: boolean;
  tag!: string;
  events!: string[];
  /** Of all that it is connected to, also of channels that are no longer among the owner's. */
  channelIds!: readonly number[];
  readonly #owner: ChannelOwner;

  constructor(record: EventProfileRecord, owner: ChannelOwner) {
    super();
    this.#owner = owner;
    this.id = record.id;
    this.learn(record);
  }

  /** What the service says about it now. */
  learn({ name, description, is_enabled, tag, events, channels }: EventProfileRecord): this {
    const channelIds = idsOf(channels);
    return Object.assign(this, { name, description, is_enabled, tag, events, channelIds });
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

  /** The service takes an alert only whole: the change joins what colleagues have changed meanwhile. */
  async update(change: (alert: EventProfileChanges) => EventProfileChanges): Promise<void> {
    const saved = await changeRecord(
      `shared alert ${this.id}`,
      () => this.#read(),
      change,
      (alert) => eventProfileHandler.updateEventProfile(this.id, alert),
    );
    noteWrite('shared alerts');
    Object.assign(this, saved);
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
    return this.update((alert) => ({ ...alert, is_enabled }));
  }

  /** A single one can't be asked for. */
  async #read(): Promise<EventProfileChanges | undefined> {
    const records = await eventProfileHandler.getEventProfiles();
    const record = records.find(({ id }) => id === this.id);
    if (!record) return undefined;
    const { name, is_enabled, tag, events } = this.learn(record);
    // The service takes no other, and refuses the whole alert.
    return { name, is_enabled, tag: knownTag(tag), events };
  }

  #hasEventsOf(prefix: string): boolean {
    return this.events.some((id) => id.startsWith(prefix));
  }
}

/*
 * Keeps the account's contact channels and shared alerts, and passes the account's changes on to
 * the store. Readings go through two shared readers, and each write to the service is noted under
 * the same name as the matching reader, 'channels' or 'shared alerts'. Changes follow one order:
 * the service answers first, then the write is noted, then the user's own lists and the store
 * follow, so a rejected request leaves them as they were. The two lists are treated differently:
 * channels get a new array at each change, while the array of alerts is changed in place once it
 * exists.
 */
import type { Action } from '@reduxjs/toolkit';
import { goneAnyway } from '@/api/goneAnyway';
import { savedAnyway } from '@/api/savedAnyway';
import { noteWrite } from '@/domain/core/acceptedWrites';
import { sharedReading } from '@/domain/core/sharedReading';
import { store } from '@/domain/core/store';
import {
  ExternalIntegrationsConnect,
  ExternalIntegrationsDisconnectById,
  integrationOfChannel,
} from '@/domain/people/externalIntegrations';
import { type UserFields, UserUpdateAction } from '@/domain/people/userReducer';
import { CREATE_OR_UPDATE_USER } from '@/domain/people/userRow';
import { inject } from '@/platform/injector';
import { rulesPresentationHandler } from '@/requests/account/userHandlers';
import type { UserFeatures, UserRecord, UserSettings } from '@/requests/account/userRecord';
import {
  communicationChannelHandler,
  eventProfileHandler,
} from '@/requests/alerts/alertingHandlers';
import type {
  CommunicationChannel,
  EventProfileChanges,
  EventProfileRecord,
  NewChannel,
} from '@/requests/alerts/alertRecords';
import type { EventProfile } from '../alerts/EventProfile';
import { presentationRulesFrom } from '../core/presentationRules';
import { Person } from './Person';

/** The signed-in user; before sign-in and after sign-out an empty one. */
export class User extends Person {
  alert_level?: UserRecord['alert_level'];
  dailyDigestAlert?: boolean;
  features: UserFeatures = {};
  settings: UserSettings = {};
  profile: object = {};
  customizations: { gui?: { logo_url?: string } } = {};
  presentation_rules = presentationRulesFrom();
  presentationRules = presentationRulesFrom();
  communicationChannels?: CommunicationChannel[];
  event_profiles?: EventProfile[];
  /** The person behind the account, when someone acts as another user. */
  impersonatedBy: User | null = null;
  /**
   * Set only by a full reading. Adding a channel leaves it as it is, so a list holding just the
   * new channel is not taken for all of them.
   */
  #hasAllChannels = false;
  /**
   * The name 'channels' must stay the one that noteWrite gets after an addition, a change or a
   * deletion, since it ties those writes to this reading.
   */
  readonly #readChannels = sharedReading(
    'channels',
    communicationChannelHandler.getCommunicationChannelList,
    (channels) => {
      this.#hasAllChannels = true;
      this.#keepChannels(channels);
      return channels;
    },
  );
  readonly #readEventProfiles = sharedReading(
    'shared alerts',
    async () => {
      // Both requests run side by side. A failure of the channels is swallowed here, but one of
      // the alerts still rejects the whole reading.
      const [records] = await Promise.all([
        eventProfileHandler.getEventProfiles(),
        // The alerts are there without their channels, and find them once they can be read.
        this.fetchCommunicationChannels().catch(() => {}),
      ]);
      return records;
    },
    (records) => this.defineEventProfiles(records),
  );

  constructor(record: Partial<UserFields> = {}) {
    super();
    // Runs after the field defaults are set, so values of the record win over them, for example
    // over the empty settings.
    Object.assign(this, record);
  }

  getImpersonator(): User | null {
    return this.impersonatedBy;
  }
  getCustomizations(): User['customizations'] {
    return this.customizations;
  }

  /** Changes the user and the store's copy together. */
  update(changes: Partial<UserFields>): void {
    // The copy is shallow: a given settings object replaces the old one whole, so callers who
    // change one setting must spread the others in.
    Object.assign(this, changes);
    this.#tellStore(UserUpdateAction(changes));
  }

  async getPresentationRules(): Promise<void> {
    const answer = await rulesPresentationHandler.getPresentationRules();
    // Both spellings of the property are filled from the one answer, so they must be changed
    // together.
    this.presentationRules = presentationRulesFrom(answer);
    this.presentation_rules = presentationRulesFrom(answer);
  }

  getCommunicationChannel(id: number): CommunicationChannel | undefined {
    return this.communicationChannels?.find((channel) => channel.id === id);
  }

  /** Nothing until they were read: one that was just added may stand alone before. */
  get allChannels(): CommunicationChannel[] | undefined {
    return this.#hasAllChannels ? this.communicationChannels : undefined;
  }

  async fetchCommunicationChannels(isForced = false): Promise<CommunicationChannel[]> {
    // An empty list is truthy, so an account without channels is not asked for again unless the
    // reading is forced.
    return (!isForced && this.allChannels) || this.#readChannels(isForced);
  }

  async addCommunicationChannel(
    channel: NewChannel,
    /** Reads again whether it is stored, though no answer came. */
    findStored: () => Promise<{ id: number } | false | undefined> = async () => false,
  ): Promise<{ id: number }> {
    const answer = await savedAnyway(
      communicationChannelHandler.createCommunicationChannel(channel),
      findStored,
    );
    // Reached only when the channel counts as stored; if the creation rejects, neither the list
    // nor the store changes.
    noteWrite('channels');
    // The connection is removed before the channel goes anywhere else, so its passwords and keys
    // reach neither the store nor the user's list.
    const created = { ...withoutSecrets(channel), id: answer.id };
    this.#tellStore(ExternalIntegrationsConnect(integrationOfChannel(created)));
    // Whoever has looked for it again knows it already.
    const others = this.communicationChannels?.filter(({ id }) => id !== answer.id) ?? [];
    this.#keepChannels([...others, created]);
    return answer;
  }

  async updateCommunicationChannel(id: number, changes: NewChannel): Promise<void> {
    const answer = await communicationChannelHandler.updateCommunicationChannel(id, changes);
    noteWrite('channels');
    // Later parts win: the old channel, then the changes, then the service's answer, and last the
    // id, which the answer therefore can not alter. When no list has been read, it stays
    // undefined.
    this.#keepChannels(
      this.communicationChannels?.map((channel) =>
        channel.id === id
          ? { ...withoutSecrets(channel), ...withoutSecrets(changes), ...answer, id }
          : channel,
      ),
    );
  }

  async deleteCommunicationChannel(id: number): Promise<object | undefined> {
    const answer = await goneAnyway(communicationChannelHandler.deleteCommunicationChannel(id));
    noteWrite('channels');
    this.#tellStore(ExternalIntegrationsDisconnectById(id));
    this.#keepChannels(this.communicationChannels?.filter((channel) => channel.id !== id));
    // Alerts refer to channels too, so each one has to drop the deleted channel, or it would go on
    // naming one that no longer exists.
    for (const profile of this.event_profiles ?? []) profile.forgetChannel(id);
    return answer;
  }

  getEventProfiles(): EventProfile[] | undefined {
    return this.event_profiles;
  }
  getEventProfile(id: number): EventProfile | undefined {
    return this.event_profiles?.find((profile) => profile.id === id);
  }

  /** The shared alerts; manufacturers have none. */
  async fetchEventProfiles(isForced = false): Promise<EventProfile[] | undefined> {
    if (this.isManufacturer()) return undefined;
    // A list once read is handed out as it is, even an empty one, until a reading is forced.
    if (this.event_profiles && !isForced) return this.event_profiles;
    return this.#readEventProfiles(isForced);
  }

  /** Screens hold on to the list and to its alerts, so they are always the same ones. */
  defineEventProfiles(records: EventProfileRecord[]): EventProfile[] {
    const { createEventProfile } = inject('eventProfileFactory');
    // Built before the list is emptied below, because known alerts are looked up in it. With
    // alerts 1 and 2 held and records 2 and 3 read, alert 2 learns its record, 3 is created and 1
    // falls out.
    const profiles = records.map(
      (record) =>
        this.getEventProfile(record.id)?.learn(record) ?? createEventProfile(record, this),
    );
    this.event_profiles ??= [];
    // Swaps the contents but keeps the array. Assigning a new one would leave screens with a list
    // that no longer changes.
    this.event_profiles.splice(0, this.event_profiles.length, ...profiles);
    return this.event_profiles;
  }

  async addEventProfile(body: EventProfileChanges): Promise<{ id: number }> {
    const answer = await eventProfileHandler.createEventProfile(body);
    noteWrite('shared alerts');
    const { createEventProfile } = inject('eventProfileFactory');
    // If the alerts were not read yet, nothing is added: a list with one alert would look complete
    // to fetchEventProfiles.
    this.event_profiles?.push(createEventProfile({ ...body, id: answer.id }, this));
    return answer;
  }

  async deleteEventProfile(id: number): Promise<void> {
    await eventProfileHandler.deleteEventProfile(id);
    noteWrite('shared alerts');
    // The index is -1 both for an unread list and for an unknown id. Without the check below,
    // splice(-1, 1) would remove the last alert.
    const index = this.event_profiles?.findIndex((profile) => profile.id === id) ?? -1;
    if (index >= 0) this.event_profiles?.splice(index, 1);
  }

  #keepChannels(communicationChannels: CommunicationChannel[] | undefined): void {
    this.communicationChannels = communicationChannels;
    // A row in the store needs an id, so the channels of an empty user stay on the object alone.
    if (this.isLogged()) {
      this.#tellStore(CREATE_OR_UPDATE_USER({ id: this.id, communicationChannels }));
    }
  }

  /** An answer may come after the sign-out: then nothing of it must reach the emptied store. */
  #tellStore(action: Action): void {
    // Compares the object and not the id, so a second User made for the same account does not
    // write to the store either.
    if (inject('userService').getUser() === this) store.dispatch(action);
  }
}

/** How a ticket system is connected is read anew: what was sent has keys and passwords in it. */
function withoutSecrets({ connection: _sent, ...channel }: NewChannel): NewChannel {
  // The rest pattern makes a new object, so the caller's channel keeps its connection.
  return channel;
}

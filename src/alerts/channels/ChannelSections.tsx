/*
 * Divides the account's contact channels into cards for the kinds in use and for those not set up
 * yet, and opens the popup that adds one. Both the buttons and the 'openAddPopup' event go through
 * `add`, which checks the limit first. The kind being added is the one piece of state; closing the
 * popup clears it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { AddContactPopup } from './AddContactPopup';
import { ChannelGroup } from './ChannelGroup';
import { translate } from './channels.texts';
import {
  type AddedChannelType,
  CONTACT_CHANNELS_TYPES,
  type ContactChannelType,
  TICKETING_SYSTEM_LABELS,
  type TicketingSystem,
} from './contactChannelTypes';
import { divideChannels } from './divideChannels';
import { OtherTicketSystems } from './OtherTicketSystems';
import { hasTicketSystemRow } from './ticketSystemRow';
import './triggerContactsEvent';
import { useContactsChannelGroup } from './useContactsChannelGroup';

/**
 * Counted over all kinds together. With 99 channels the popup still opens, with 100 the limit is
 * told instead.
 */
const MOST_CHANNELS = 100;

/** The kinds of channels that are set up, and below them those that could be. */
export function ChannelSections() {
  const [channels, groups] = useContactsChannelGroup();
  // Undefined means no popup. The kind is also the popup's key, so another kind starts with an
  // empty form.
  const [added, setAdded] = useState<AddedChannelType>();
  const { configuredChannels, notConfiguredGroups } = divideChannels(groups);
  const configured = Object.keys(configuredChannels) as ContactChannelType[];
  // `notConfiguredGroups` mixes kinds of channels with single ticket systems; these two filters
  // part them, and a name that neither knows isn't drawn.
  const others = notConfiguredGroups.filter(isType);
  const otherSystems = hasTicketSystemRow() ? notConfiguredGroups.filter(isTicketSystem) : [];

  function add(type: AddedChannelType) {
    if (channels.length < MOST_CHANNELS) setAdded(type);
    else tellLimit();
  }
  // The effect below subscribes once, yet this lets its listener call the `add` of the latest
  // render. With `add` itself, the listener would go on checking the limit against the channels of
  // the first render.
  const addWhatIsAskedFor = useEffectEvent(add);
  useEffect(() => {
    // Listening comes before the broadcast, so that whoever answers 'communicationChannelReady' at
    // once with 'openAddPopup' is heard. `stop` ends the listening when the sections go.
    const stop = rootScope.$on('openAddPopup', ({ contactType }) => addWhatIsAskedFor(contactType));
    rootScope.$broadcast('communicationChannelReady');
    return stop;
  }, []);

  return (
    <>
      {configured.length > 0 && (
        <>
          <p className="tvx-contact-channels__part">
            <b>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.CONFIGURED')}</b>
            {translate('ALERTS_SETTINGS.CONTACT_CHANNELS.COUNT', {
              count: channels.length,
              limit: MOST_CHANNELS,
            })}
          </p>
          <Card>
            {configured.map((type) => (
              <ChannelGroup
                key={type}
                type={type}
                channels={configuredChannels[type]}
                onAdd={add}
              />
            ))}
          </Card>
        </>
      )}
      {others.length + otherSystems.length > 0 && (
        <>
          <p className="tvx-contact-channels__part">
            <b>{translate('ALERTS_SETTINGS.CONTACT_CHANNELS.NOT_CONFIGURED')}</b>
          </p>
          <Card className="tvx-contact-channels__others">
            {others.map((type) => (
              <ChannelGroup key={type} type={type} onAdd={add} />
            ))}
            {otherSystems.length > 0 && <OtherTicketSystems systems={otherSystems} />}
          </Card>
        </>
      )}
      {added && <AddContactPopup key={added} type={added} onClose={() => setAdded(undefined)} />}
    </>
  );
}

/**
 * `hasOwn` rather than `in`, which would also accept inherited names such as 'constructor'.
 */
const isType = (group: string): group is ContactChannelType =>
  Object.hasOwn(CONTACT_CHANNELS_TYPES, group);
const isTicketSystem = (group: string): group is TicketingSystem =>
  Object.hasOwn(TICKETING_SYSTEM_LABELS, group);

function tellLimit(): void {
  void inject('tvxPopup').alert({
    type: 'negative',
    title: translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.LIMIT_REACHED_POPUP.TITLE'),
    subTitle: translate('SHARED_ALERTS_MODULE.CONTACT_CHANNELS.LIMIT_REACHED_POPUP.SUBTITLE', {
      limit: MOST_CHANNELS,
    }),
  });
}

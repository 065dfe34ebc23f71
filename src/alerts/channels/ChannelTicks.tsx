/*
 * Lists contact channels under their kinds, each with a checkbox, and a search field above them.
 * The ticks belong to the parent, which passes `chosen` and gets a whole new list through
 * `onChange`; only the searched text is kept here. That text decides whether all groups or just
 * the found channels are drawn. A kind without channels can show a button that leads to adding
 * one.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { selectCurrentUser } from '@/domain/people/userSelectors';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { SearchInput } from '@/kit/SearchInput';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { translate } from './channels.texts';
import { CHANNELS_PAGE, CLICKABLE_CONTACTS_CHANNEL_TYPES } from './clickableChannelTypes';
import { getIconByContactChannel, shownEndpoint } from './contactChannel';
import { findChannels } from './groupContactChannels';
import { useContactsChannelGroup } from './useContactsChannelGroup';
import { nameOfTold, youFirst } from './whoIsTold';
import './ChannelTicks.css';

interface ChannelTicksProps {
  /**
   * Ids that the search hides stay in this list, so filtering never unticks anything.
   */
  chosen: readonly number[];
  /**
   * Gets the full list after each click, not just the id that changed.
   */
  onChange: (ids: readonly number[]) => void;
  /** Kinds without a channel lead to where one is added; this closes what the ticks stand in. */
  onLeave?: () => void;
  /** Otherwise only addresses and kinds are searched. */
  findsNames?: boolean;
}

/** The account's contact channels by kind, to tick. */
export function ChannelTicks({ chosen, onChange, onLeave, findsNames }: ChannelTicksProps) {
  const [known, groups] = useContactsChannelGroup();
  // While no user is known this is false, and the other conditions of `offersMore` decide.
  const isMinion = useSelector(selectCurrentUser)?.type === 'MINION';
  const [searched, setSearched] = useState('');
  // Spaces alone don't count as a search.
  const isFiltered = searched.trim() !== '';
  // Both results are grouped by kind, and a kind without a match may be missing from them.
  const visible = isFiltered ? findChannels(known, searched, findsNames) : groups;
  // Who may add none, or looks for something else, is not offered to add one.
  const offersMore =
    onLeave &&
    !isMinion &&
    inject('canOpen')(CHANNELS_PAGE.to) &&
    !(known.length > 0 && isFiltered);

  // Builds a new array and leaves `chosen` as it is. From [3, 5], a click on 5 gives [3] and a
  // click on 7 gives [3, 5, 7].
  const toggle = (id: number) =>
    onChange(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);

  return (
    <div className="tvx-channel-ticks">
      <SearchInput
        autoFocus
        debounceTimeout={0}
        found={Object.values(visible).flat().length}
        placeholder={translate(
          findsNames ? 'CHANNELS.SEARCH' : 'MONITORING_PROFILES.CONTACT_CHANNELS.SEARCH',
        )}
        // Not given back as its value: letters that were typed meanwhile would be lost.
        onChange={setSearched}
      />
      <div>
        {CLICKABLE_CONTACTS_CHANNEL_TYPES.map(({ id: type, label, addLabel, onAddClick }) => {
          const channels = visible[type];
          // During a search that has channels to look through, `offersMore` is false, so kinds
          // without a match vanish together with their legend. With no channel at all, the kinds
          // stay and offer to add one, whatever is typed.
          if (!channels && !offersMore) return null;
          return (
            <fieldset key={type}>
              <legend>{label}</legend>
              {channels &&
                youFirst(channels).map((channel) => (
                  <ChannelTick
                    key={channel.id}
                    channel={channel}
                    isChosen={chosen.includes(channel.id)}
                    onToggle={toggle}
                  />
                ))}
              {!channels && onLeave && (
                <Button
                  type="option"
                  height="small"
                  leftIcon={<SvgIcon iconName="plus" size={1} />}
                  onClick={() => onAddClick(onLeave)}
                >
                  {addLabel}
                </Button>
              )}
            </fieldset>
          );
        })}
        <NoResultPlaceholder
          show={known.length > 0 && Object.keys(visible).length === 0}
          searchText={searched}
        />
      </div>
    </div>
  );
}

interface ChannelTickProps {
  channel: CommunicationChannel;
  isChosen: boolean;
  onToggle: (id: number) => void;
}

/**
 * Holds no state of its own: the tick follows `isChosen`, and a click only reports the id.
 */
function ChannelTick({ channel, isChosen, onToggle }: ChannelTickProps) {
  // Ties the label to its checkbox, so a click on the icon or the name ticks too. It is made from
  // the channel's id alone, so two lists of ticks on one page would clash.
  const id = `contactsRow-${channel.id}`;
  // The address is left out below when it equals the name.
  const [name, address] = [nameOfTold(channel), shownEndpoint(channel)];
  return (
    <label htmlFor={id}>
      <Checkbox
        id={id}
        name={channel.type}
        value={channel.id}
        checked={isChosen}
        onChange={() => onToggle(channel.id)}
      />
      <SvgIcon iconName={getIconByContactChannel(channel)} size={2} />
      <span>
        {name}
        {address !== name && <small>{address}</small>}
      </span>
    </label>
  );
}

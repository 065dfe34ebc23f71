/*
 * Draws the panel of a filter: radio buttons for its modes, then one group of checkboxes for each
 * option group. The selection comes from outside and changes go out through onChange, so the only
 * state kept here is the search text. That text narrows the options before they are drawn, and the
 * chosen mode decides which groups are disabled.
 */
import { type MouseEvent, useState } from 'react';
import { Group } from '@/kit/multiSelect/Group';
import { CheckboxItem, RadioItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';
import type { Selection } from '@/kit/multiSelect/panelState';
import { isFoundIn } from '@/platform/pastedText';
import { translate } from '../columns.texts';
import './ChoicesPanel.css';
import { type FilterChoices, modeOf, type OptionGroup, placeOf } from './filterChoices';

interface ChoicesPanelProps {
  choices: FilterChoices;
  selection: Selection;
  onChange: (selection: Selection) => void;
  noPadding?: boolean;
  /** Both set by the dropdown that holds the panel. */
  isVisible?: boolean;
  /**
   * Reaches Panel through the rest of the props, as noPadding and onChange do.
   */
  onClick?: (event: MouseEvent) => void;
}

/** A closed one costs nothing, and of thousands of options only the first that were searched for are drawn. */
export function ChoicesPanel({
  choices,
  selection,
  isVisible = true,
  ...props
}: ChoicesPanelProps) {
  // Kept outside the part that depends on isVisible, so hiding the options does not clear it.
  const [search, setSearch] = useState('');
  const place = placeOf(choices);
  // A group is disabled only if its isOpen returns false for this mode; a group without isOpen
  // stays enabled.
  const mode = modeOf(choices, selection);
  return (
    <Panel
      {...props}
      selectedItems={selection}
      showFilter={choices.hasSearch}
      filterPlaceholder={translate('INVENTORY_DASHBOARD.FILTER.SEARCH')}
      onFilter={setSearch}
      isVisible={isVisible}
    >
      {isVisible && (
        <>
          {choices.modes.length > 0 && (
            <Group id={place.group} title={translate('INVENTORY_DASHBOARD.FILTER.SHOW')}>
              {choices.modes.map(({ value, label }) => (
                <RadioItem
                  key={value}
                  name={place.name}
                  value={value}
                  label={label}
                  filterable={false}
                />
              ))}
            </Group>
          )}
          {choices.groups.map((group) => (
            <OptionsOf
              key={group.id}
              group={group}
              chosen={selection[group.id] ?? {}}
              search={search}
              disabled={group.isOpen?.(mode) === false}
            />
          ))}
        </>
      )}
    </Panel>
  );
}

/**
 * Counted for each group on its own, after the search.
 */
const MOST_DRAWN = 50;

interface OptionsOfProps {
  group: OptionGroup;
  chosen: Record<string, unknown>;
  search: string;
  disabled: boolean;
}

function OptionsOf({ group: { id, title, options }, chosen, search, disabled }: OptionsOfProps) {
  const found = options.filter(({ label }) => isFoundIn(label, search));
  // The place is that among the found options, not among all. Ticked options are drawn beyond the
  // limit too, so that they can be unticked: with 120 found and two ticked past the fiftieth, 52
  // are drawn and 68 are reported as hidden. A ticked option that the search does not match is not
  // drawn.
  const drawn = found.filter(({ name }, place) => place < MOST_DRAWN || name in chosen);
  const hidden = found.length - drawn.length;
  return (
    <Group id={id} title={title} disabled={disabled}>
      {drawn.map(({ name, label, value }) => (
        <CheckboxItem key={name} name={name} label={label} value={value} />
      ))}
      {hidden > 0 && (
        <small className="tvx-more-choices">
          {translate('INVENTORY_DASHBOARD.FILTER.MORE', { count: hidden })}
        </small>
      )}
    </Group>
  );
}

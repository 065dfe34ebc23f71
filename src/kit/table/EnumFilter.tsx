/*
 * Filters a column by one or several values from a list, either behind a button or standing open
 * in place. The button names the present choice and can reset it; the list turns each click into a
 * new filter value for the owner. No filter is expressed as undefined, never as an empty list.
 */
import { type MouseEvent, useMemo } from 'react';
import { DropDownButton } from '../layers/DropDownButton';
import { ChoiceList } from './ChoiceList';
import type { Choice, FilterControlProps } from './column';
import { chosenValues, chosenWords, toggleChoice } from './columnFilter';
import { FilterButton } from './FilterButton';
import { translate } from './table.texts';

interface EnumFilterProps extends FilterControlProps {
  /** Absent until they are known. A function is asked once the list opens: there may be thousands. */
  choices: readonly Choice[] | (() => readonly Choice[]) | undefined;
  isMultiple?: boolean | undefined;
}

/** Keeps the rows with one of a few values. */
export function EnumFilter({ withDropDownButton = true, ...props }: EnumFilterProps) {
  const { id, title, value, onChange, choices, isMultiple = false } = props;
  // Without the button isVisible stays undefined: the list is drawn at once but does not take the
  // focus.
  if (!withDropDownButton) return <Choices {...props} />;
  const isActive = chosenValues(value).length > 0;
  // The list starts with isVisible false and so draws nothing until the dropdown sets it. With a
  // single choice a click inside closes the dropdown; with several it stays open for the next
  // tick.
  return (
    <DropDownButton
      dropdownWidth="220px"
      forceCloseOnInnerClick={!isMultiple}
      className="tvx-full-width"
      data-testid={`select-button-${id}`}
      mobilePopupTitle={title}
      button={
        <FilterButton
          title={title}
          label={isActive ? chosenWords(choices, value) : translate('ALL')}
          iconName="arrow-down"
          isActive={isActive}
          loading={!choices}
          onReset={() => onChange(undefined)}
        />
      }
    >
      <Choices {...props} isVisible={false} />
    </DropDownButton>
  );
}

interface ChoicesProps extends EnumFilterProps {
  /** Set by the dropdown that holds them. */
  isVisible?: boolean;
  onClick?: (event: MouseEvent) => void;
}

/** A closed list costs nothing. */
function Choices(props: ChoicesProps) {
  // Compares with false itself, because undefined stands for a list without a dropdown. The list
  // is a component of its own so that its hooks run only while it is open.
  return props.isVisible === false ? null : <OpenChoices {...props} />;
}

function OpenChoices(props: ChoicesProps) {
  const { title, value, onChange, choices, isMultiple = false, isVisible = false, onClick } = props;
  const chosen = chosenValues(value);
  // What stands in the rows is cleared by the cross alone.
  const hasAll = typeof choices !== 'function' && !isMultiple;
  // A function may have to walk through all rows, so its result is kept until the choices change.
  const listed = useMemo(() => {
    // Choices that are not known yet count as an empty list.
    const known = typeof choices === 'function' ? choices() : (choices ?? []);
    return hasAll ? [{ value: '', label: translate('ALL') }, ...known] : known;
  }, [choices, hasAll]);
  // Compared as an object and not by its value, since a real choice could have an empty value too.
  const isAll = (choice: Choice) => hasAll && choice === listed[0];

  // Choosing "All" or unticking the last value removes the filter. A single choice passes its bare
  // value, a multiple one a list.
  function choose(choice: Choice) {
    if (isAll(choice)) return onChange(undefined);
    if (!isMultiple) return onChange(choice.value);
    const next = toggleChoice(listed, chosen, choice);
    onChange(next.length > 0 ? next : undefined);
  }

  // "All" shows as chosen exactly when no value is.
  return (
    <ChoiceList
      title={title}
      choices={listed}
      isChosen={(choice) => (isAll(choice) ? chosen.length === 0 : chosen.includes(choice.value))}
      onChoose={choose}
      isMultiple={isMultiple}
      takesFocus={isVisible}
      onClick={onClick}
    />
  );
}

/*
 * Turns a hook that supplies choices into a column filter, shown either behind a button or as a
 * bare panel. Each render checks the stored value against the choices and derives the selection to
 * show from it. A value that names something no longer there is replaced by the mode that lets
 * every row pass.
 */
import { useEffect, useEffectEvent } from 'react';
import { translate } from '@/devices/bulk/bulk.texts';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import type { FilterControlProps, OwnFilter } from '@/kit/table/column';
import { FilterButton } from '@/kit/table/FilterButton';
import { translate as translateTable } from '@/kit/table/table.texts';
import { ChoicesPanel } from './ChoicesPanel';
import { chosenTexts, everything, type FilterChoices, isSound, selectionOf } from './filterChoices';

/** A filter with one mode and things to tick: "Nobody", or some of the keepers. */
export const choicesFilter = (useChoices: () => FilterChoices): OwnFilter<unknown> => ({
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each column
  Control: (props) => <ChoicesFilter {...props} choices={useChoices()} />,
});

interface ChoicesFilterProps extends FilterControlProps {
  choices: FilterChoices;
}

function ChoicesFilter({
  title,
  value,
  onChange,
  choices,
  withDropDownButton = true,
}: ChoicesFilterProps) {
  const isOutdated = !isSound(choices, value);
  // An effect event sees the latest onChange and choices without being a dependency, so the effect
  // runs when isOutdated changes and not at every render.
  const reset = useEffectEvent(() => onChange(everything(choices)));
  useEffect(() => {
    if (isOutdated) reset();
  }, [isOutdated]);

  const selection = selectionOf(choices, value);
  const panel = { choices, selection, onChange };
  if (!withDropDownButton) return <ChoicesPanel {...panel} noPadding />;
  // No text shows the word for all, one shows itself, and two or more show that there are multiple
  // values.
  const [text, ...others] = chosenTexts(choices, selection);
  return (
    <DropDownButton
      dropdownWidth="310px"
      className="tvx-full-width"
      data-testid="select-button"
      mobilePopupTitle={title}
      button={
        <FilterButton
          title={title}
          label={others.length > 0 ? translate('MULTIPLE_VALUES') : (text ?? translateTable('ALL'))}
          iconName="arrow-down"
          isActive={text !== undefined}
          onReset={() => onChange(undefined)}
        />
      }
    >
      <ChoicesPanel {...panel} />
    </DropDownButton>
  );
}

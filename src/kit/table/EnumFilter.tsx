import { translate } from '@/platform/texts';
import { DropDownButton } from '../layers/DropDownButton';
import { Group } from '../multiSelect/Group';
import { RadioItem } from '../multiSelect/OptionRow';
import { Panel } from '../multiSelect/Panel';
import type { Choice, FilterControlProps } from './column';
import { FilterButton } from './FilterButton';

interface EnumFilterProps extends FilterControlProps {
  choices: readonly Choice[];
  /** Off: the choices stand in place instead of behind a button. */
  withDropDownButton?: boolean | undefined;
}

const GROUP = 'CONFIGURATION';

/** Keeps the rows with one of a few values. */
export function EnumFilter({
  title,
  value,
  onChange,
  choices,
  withDropDownButton = true,
}: EnumFilterProps) {
  const all = { label: translate('ALL'), value: undefined };
  const chosen = choices.find((choice) => choice.value === value) ?? all;
  const panel = (
    <Panel
      showFilter={false}
      noPadding={!withDropDownButton}
      selectedItems={{ [GROUP]: { [GROUP]: chosen.value } }}
      onChange={(selected) => onChange(selected[GROUP]?.[GROUP])}
    >
      <Group id={GROUP}>
        {[all, ...choices].map((choice) => (
          <RadioItem
            key={String(choice.value)}
            name={GROUP}
            label={choice.label}
            value={choice.value}
            filterable={false}
          />
        ))}
      </Group>
    </Panel>
  );
  if (!withDropDownButton) return panel;
  return (
    <DropDownButton
      dropdownWidth="220px"
      forceCloseOnInnerClick
      className="tvx-full-width"
      button={
        <FilterButton
          title={title}
          label={chosen.label}
          iconName="arrow-down"
          isActive={chosen !== all}
          onReset={() => onChange(undefined)}
        />
      }
    >
      {panel}
    </DropDownButton>
  );
}

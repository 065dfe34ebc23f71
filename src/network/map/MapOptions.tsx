/*
 * Lists the switches of the map as checkboxes in a drop-down. It keeps no state: the values come
 * in through options, and a press reports just the one option it changes.
 */
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './map.texts';
import type { MapFilterOptions } from './mapRecords';

/**
 * Each key serves three times: to read the value, to name the change and to build the id that ties
 * the label to its checkbox.
 */
const choices: [keyof MapFilterOptions, TextKey][] = [
  ['collapse_leafs', 'NETWORK_TOPOLOGY.FOLD'],
  ['highlight_important_devices', 'NETWORK_TOPOLOGY.MARK_IMPORTANT'],
  ['highlight_alerted_devices', 'NETWORK_TOPOLOGY.MARK_ALERTED'],
  ['display_not_updated', 'NETWORK_TOPOLOGY.NOT_UPDATED'],
];

interface MapOptionsProps {
  options: MapFilterOptions;
  /** Some groups are unfolded: one press folds them again. */
  isPartlyFolded: boolean;
  onChange: (changes: Partial<MapFilterOptions>) => void;
}

/** What the map shows. */
export function MapOptions({ options, isPartlyFolded, onChange }: MapOptionsProps) {
  return (
    <DropDownButton
      placement="bottom-end"
      dropdownWidth="250px"
      mobilePopupTitle={translate('NETWORK_TOPOLOGY.SHOW')}
      button={
        <Button
          aria-label={translate('NETWORK_TOPOLOGY.SHOW')}
          leftIcon={<SvgIcon iconName="visible" size={2} />}
        >
          <span className="tvx-map-screen__word">{translate('NETWORK_TOPOLOGY.SHOW')}</span>
        </Button>
      }
    >
      <div className="tvx-map-options">
        {choices.map(([name, text]) => {
          // Only folding has a third state: the option is on, yet some groups are open. A press
          // then sends true again instead of false, which asks for folding anew; once nothing is
          // open, the next press sends false. With the option off this is false as well, and a
          // press sends true.
          const isPartial = name === 'collapse_leafs' && options[name] && isPartlyFolded;
          return (
            <label key={name} htmlFor={`tvx-map-${name}`}>
              <Checkbox
                id={`tvx-map-${name}`}
                checked={options[name]}
                indeterminate={isPartial}
                onChange={() => onChange({ [name]: isPartial || !options[name] })}
              />
              {translate(text)}
            </label>
          );
        })}
      </div>
    </DropDownButton>
  );
}

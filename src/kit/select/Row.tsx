import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { Radio } from '../Radio';
import { type IconName, SvgIcon } from '../SvgIcon';
import { optionTitle, optionValue, type SelectOption } from './option';
import './Row.css';

interface RowProps {
  item: SelectOption;
  /** The icon comes first and the radio button last. */
  hasIcons?: boolean | undefined;
  selected?: SelectOption | undefined;
  setSelected: (item: SelectOption) => void;
  defaultIcon?: IconName | undefined;
  /** Keeps apart the rows of two lists with the same options. */
  name: string;
}

/** An option of a list of which one is chosen. The whole row is the label of its radio button. */
export function Row({
  item,
  hasIcons = false,
  selected,
  setSelected,
  defaultIcon,
  name,
}: RowProps) {
  const value = optionValue(item);
  const id = `radio-${name}-${value}`;
  const iconName = item.iconName ?? defaultIcon;
  return (
    <Box
      Component="label"
      htmlFor={id}
      mx="xs"
      my="xxs"
      alignItems="center"
      flexDirection={hasIcons ? 'row-reverse' : 'row'}
      justifyContent={hasIcons ? 'space-between' : 'flex-start'}
      className="tvx-select-row"
    >
      <Radio
        id={id}
        name="optionRadio"
        value={value}
        checked={selected !== undefined && optionValue(selected) === value}
        onChange={() => setSelected(item)}
      />
      <Box center="vertically" mr="xxs" className="tvx-select-row__texts">
        {hasIcons && (
          <span className={classNames('tvx-icon-holder', iconName && 'tvx-icon-holder--filled')}>
            {iconName && <SvgIcon iconName={iconName} size={2} color="dark-blue" />}
          </span>
        )}
        <Label size="light" ml="xs" ellipsis>
          {optionTitle(item)}
        </Label>
      </Box>
    </Box>
  );
}

import { asCompared } from '@/platform/pastedText';
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { Radio } from '../Radio';
import { type IconName, SvgIcon } from '../SvgIcon';
import { optionTitle, optionValue, type SelectOption } from './option';
import './Row.css';

interface RowProps {
  item: SelectOption;
  /** Leaves room for icons, which some of the options have. */
  hasIcons?: boolean | undefined;
  selected?: SelectOption | undefined;
  setSelected: (item: SelectOption) => void;
  defaultIcon?: IconName | undefined;
  /** Keeps apart the rows of two lists with the same options. */
  name: string;
  /** It stands out in the title. */
  search?: string | undefined;
  /** Enter takes it while somebody searches. */
  isFirst?: boolean | undefined;
}

/** An option of a list of which one is chosen. The whole row is the label of its radio button. */
export function Row({
  item,
  hasIcons = false,
  selected,
  setSelected,
  defaultIcon,
  name,
  search = '',
  isFirst = false,
}: RowProps) {
  const value = optionValue(item);
  const id = `radio-${name}-${value}`;
  const iconName = item.iconName ?? defaultIcon;
  const isChosen = selected !== undefined && optionValue(selected) === value;
  const title = optionTitle(item);
  const wanted = asCompared(search);
  const start = asCompared(title).indexOf(wanted);
  const end = start + wanted.length;
  return (
    <Box
      Component="label"
      htmlFor={id}
      mx="xs"
      my="xxs"
      alignItems="center"
      className={classNames(
        'tvx-select-row tvx-select-row--ticked',
        search && isFirst && 'tvx-select-row--first',
      )}
    >
      <Radio
        id={id}
        name="optionRadio"
        value={value}
        checked={isChosen}
        onChange={() => setSelected(item)}
      />
      {hasIcons && (
        <span className={classNames('tvx-icon-holder', iconName && 'tvx-icon-holder--filled')}>
          {iconName && <SvgIcon iconName={iconName} size={2} color="dark-blue" />}
        </span>
      )}
      <Label ml="xs" flexGrow ellipsis>
        {title.slice(0, start)}
        {search && <b>{title.slice(start, end)}</b>}
        {title.slice(end)}
      </Label>
      {isChosen && <SvgIcon iconName="tick" size={1} color="light-blue" />}
    </Box>
  );
}

/*
 * Draws one option as a checkbox or radio row and connects it to its panel and group through their
 * contexts. On each search the row decides for itself whether it matches, reports that to the
 * panel with FOUND, and disappears if it does not belong in the result. A toggle goes either to
 * the panel's reducer or, when the caller keeps the selection, to the caller as a complete new
 * selection.
 */
import {
  type ChangeEvent,
  type ComponentType,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
} from 'react';
import { isFoundIn } from '@/platform/pastedText';
import { Box, type BoxProps } from '../Box';
import { Checkbox } from '../Checkbox';
import type { ColorName } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { Radio } from '../Radio';
import { type IconName, SvgIcon } from '../SvgIcon';
import { GroupContext } from './Group';
import { PanelContext } from './Panel';
import { withOption, withoutOption } from './panelState';
import '../select/Row.css';

interface OptionProps extends Omit<BoxProps, 'onChange' | 'value' | 'label'> {
  label: string;
  /** A second line. */
  description?: string | undefined;
  /** Its key in the group's selection; the label, unless given. Radio rows share one. */
  name?: string | undefined;
  /** What the selection holds for it once it is chosen. */
  value?: unknown;
  icon?: IconName | Exclude<ReactNode, string> | undefined;
  disabled?: boolean | undefined;
  /** Goes when the search does not match. */
  filterable?: boolean | undefined;
  onChange?: ((event: ChangeEvent<HTMLInputElement>) => void) | undefined;
  labelContainerClassName?: string | undefined;
  labelClassName?: string | undefined;
}

export function CheckboxItem(props: OptionProps) {
  return <OptionRow Control={Checkbox} {...props} />;
}

export function RadioItem(props: OptionProps) {
  return <OptionRow Control={Radio} {...props} />;
}

function OptionRow({
  Control,
  label,
  description,
  name = label,
  value,
  icon,
  disabled: isOwnDisabled = false,
  filterable = true,
  onChange,
  labelContainerClassName,
  labelClassName,
  className,
  ...props
}: OptionProps & { Control: ComponentType<React.ComponentProps<typeof Radio>> }) {
  // Radio rows share a name, so useId keeps the ids apart. The same id links the label to its
  // input and marks the row as the first match.
  const id = `row-${useId()}-${name}`;
  const panel = use(PanelContext);
  const group = use(GroupContext);
  const { state, dispatch, selectedItems, onChange: askForChange } = panel;
  const { groupId, isSpread } = group;
  const disabled = isOwnDisabled || group.disabled;
  const selected = selectedItems ?? state.selected;
  // The key must be present as well as equal: for an option without a value, a missing key would
  // also read as undefined and look chosen. With { by: { order: 'name' } }, the row "Name" is
  // checked and "Status", under the same key, is not.
  const isChecked = name in (selected[groupId] ?? {}) && selected[groupId]?.[name] === value;

  const { search } = state;
  const isMatch = [label, description].some((text) => isFoundIn(text, search));
  // A row that is not filterable stays on screen but still reports its real match, so it can stand
  // beside the notice that nothing was found.
  const isVisible = isMatch || !filterable;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search asks every row anew
  useLayoutEffect(() => {
    // Hidden and disabled rows send no id, so they do not offer themselves as the first row.
    const row = isVisible && !disabled ? id : undefined;
    // Sent from a layout effect so that the panel can settle titles and the empty notice before
    // the browser paints. The search is a dependency because a row must answer again even if its
    // own match stayed the same.
    dispatch({ type: 'FOUND', groupId, hasResult: isMatch, visible: isVisible, row });
  }, [dispatch, groupId, isMatch, isVisible, search]);
  // Comes after the hooks, which must run in every render; the hidden row stays mounted and can
  // report itself back.
  if (!isVisible) return null;

  function onToggle(event: ChangeEvent<HTMLInputElement>) {
    const option = { groupId, name, value };
    const { checked } = event.target;
    // With a caller's selection nothing is dispatched: the row keeps its old look until the caller
    // passes a changed selection down.
    if (selectedItems) {
      askForChange?.((checked ? withOption : withoutOption)(selectedItems, option));
    } else {
      dispatch({ type: checked ? 'CHECKED' : 'UNCHECKED', ...option });
    }
    onChange?.(event);
  }

  // Built once and placed before or after the texts, depending on isSpread. Its value attribute is
  // text, but the selection receives the original, such as true rather than "true".
  const control = (
    <Control
      id={id}
      // Other groups and panels may offer the same names.
      name={`${panel.id}${groupId}-${name}`}
      value={String(value ?? '')}
      checked={isChecked}
      disabled={disabled}
      onChange={onToggle}
    />
  );
  const color = (enabled: ColorName) => (disabled ? 'sad-sky' : enabled);

  // The panel finds the inputs for its keyboard handling through this data-testid, so changing it
  // would take the row out of that handling.
  return (
    <Box
      Component="label"
      htmlFor={id}
      data-testid="optionRow"
      mx={isSpread ? 'xs' : undefined}
      my="xxs"
      alignItems="center"
      justifyContent={isSpread ? 'space-between' : undefined}
      className={classNames(
        'tvx-select-row',
        search && state.result.firstRow === id && 'tvx-select-row--first',
        disabled && 'tvx-select-row--disabled',
        className,
      )}
      {...props}
    >
      {!isSpread && control}
      {icon && (
        <span className={classNames('tvx-icon-holder', !disabled && 'tvx-icon-holder--filled')}>
          {typeof icon === 'string' ? (
            <SvgIcon iconName={icon as IconName} size={2} color={color('dark-blue')} />
          ) : (
            icon
          )}
        </span>
      )}
      <Box
        flexDirection="column"
        flexGrow
        className={classNames('tvx-select-row__texts', labelContainerClassName)}
      >
        <Label size="light" ml="xs" color={color('dark-blue')} className={labelClassName}>
          {label}
        </Label>
        {description && (
          <Label size="light" ml="xs" color={color('dark-gray')} wordBreak="breakWord">
            {description}
          </Label>
        )}
      </Box>
      {isSpread && control}
    </Box>
  );
}

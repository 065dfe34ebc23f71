/*
 * Draws a strip of tabs and the panels that belong to them. `Tabs` clones its children to hand
 * them their selected state, tab stop and click handler, and `Tab` passes these on to a button.
 * The selected index stays with the caller: a click merely reports an index through `onChange`,
 * and strip and panels change once the caller passes the new `value` to both.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Box, type BoxProps } from './Box';
import { Button, type ButtonProps } from './Button';
import { classNames } from './htmlEnhancer';
import { horizontal, listKeys } from './listKeys';
import './Tabs.css';

interface TabsProps extends Omit<BoxProps, 'value' | 'onChange'> {
  /** The index of the selected tab. */
  value: number;
  onChange?: ((index: number) => void) | undefined;
  alignment?: 'horizontal' | 'grid' | undefined;
}

interface TabProps extends Omit<ButtonProps, 'type' | 'variant'> {
  label?: ReactNode;
  /** Its position, unless given. */
  index?: number | undefined;
}

/** A strip of `Tab`s. The arrow keys lead from one to the next. */
export function Tabs({
  value,
  onChange,
  alignment = 'horizontal',
  className,
  children,
  ...props
}: TabsProps) {
  const tabs: { tab: ReactElement<TabProps>; index: number }[] = [];
  // Empty children count as positions too, so a tab hidden by a condition doesn't shift the
  // numbers of those after it. A fragment counts as one child and isn't opened, so tabs have to be
  // direct children or stand in an array.
  Children.forEach(children, (child, position) => {
    if (!isValidElement<TabProps>(child)) return;
    tabs.push({ tab: child, index: child.props.index ?? position });
  });
  // When no tab has the index `value`, the first one takes the tab stop; otherwise the keyboard
  // couldn't enter the strip. An empty strip leaves this undefined.
  const reachable = tabs.find(({ index }) => index === value) ?? tabs[0];

  return (
    <Box
      role="tablist"
      p="md"
      gap="md"
      className={classNames('tvx-tab__wrapper', `tvx-tab__alignment--${alignment}`, className)}
      onKeyDown={(event) => listKeys(event, '[role="tab"]', horizontal)}
      {...props}
    >
      {tabs.map(({ tab, index }) =>
        cloneElement(tab, {
          key: tab.key ?? index,
          selected: value === index,
          // The Tab key leads to the selected one only.
          tabIndex: index === reachable?.index ? 0 : -1,
          // Cloning overwrites props, so this replaces an `onClick` set on the tab itself.
          onClick: () => onChange?.(index),
        }),
      )}
    </Box>
  );
}

/**
 * `index` is taken out here because it matters to `Tabs` alone and shouldn't reach the button.
 */
export function Tab({
  label,
  index: _index,
  selected = false,
  className,
  children,
  ...props
}: TabProps) {
  return (
    <Button
      role="tab"
      aria-selected={selected}
      variant={selected ? 'positive' : 'neutral'}
      className={classNames('tvx-tab', selected && 'tvx-tab--selected', className)}
      {...props}
    >
      <Box Component="span" center="both" gap="xs" className="tvx-tab__content">
        <span className="tvx-text-ellipsis">{label}</span>
        {children}
      </Box>
    </Button>
  );
}

/** Shows its content while its tab is selected. */
function TabPanel({
  value,
  index,
  children,
}: {
  value: number;
  index: number;
  children?: ReactNode;
}) {
  // An unselected panel gives `false`, which renders nothing, so state inside its content is lost
  // when another tab is opened.
  return value === index && children;
}
Tabs.Panel = TabPanel;

/*
 * Frames the options of one group and hands them their key, disabled state and layout through
 * GroupContext. Visibility comes back the other way: rows report to the panel's state, and the
 * group reads the outcome there for its title and spacing. It keeps no selection of its own but
 * picks its part from the caller's or the panel's.
 */
import {
  Children,
  createContext,
  isValidElement,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useRef,
} from 'react';
import { Box, type BoxProps } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { PanelContext } from './Panel';

interface GroupProps extends Omit<BoxProps, 'onChange' | 'id' | 'title'> {
  /** The title, unless given. */
  id?: string | number | undefined;
  title?: string | undefined;
  disabled?: boolean | undefined;
  /** Receives the group's own part of the selection. */
  onChange?: ((selected: Record<string, unknown>) => void) | undefined;
  contentDirection?: 'column' | 'row' | undefined;
}

interface GroupContextValue {
  groupId: string;
  disabled: boolean;
  /** The texts stand at one end of the row, the control at the other. */
  isSpread: boolean;
}

export const GroupContext = createContext<GroupContextValue>({
  groupId: '',
  disabled: false,
  isSpread: false,
});

/** Options of a panel that belong together. Its title goes with the last option that is shown. */
export function Group({
  title,
  id = title,
  disabled = false,
  onChange,
  contentDirection = 'column',
  children,
  ...props
}: GroupProps) {
  // Object keys are strings, so a numeric id such as 7 is looked up as "7" in the selection and in
  // visibleGroups alike.
  const groupId = String(id);
  const { state, selectedItems } = use(PanelContext);
  // Affects only the title and spacing. The children are rendered even when this is false, since a
  // row has to stay mounted to report a match for the next search.
  const isVisible = state.result.visibleGroups?.[groupId] ?? false;

  const selected = (selectedItems ?? state.selected)[groupId];
  // Starts with the selection present at mount, so the first run of the effect reports nothing.
  // Later runs compare by identity.
  const reported = useRef(selected);
  const report = useEffectEvent(() => onChange?.(selected ?? {}));
  useEffect(() => {
    if (reported.current === selected) return;
    reported.current = selected;
    report();
  }, [selected]);

  return (
    <GroupContext value={{ groupId, disabled, isSpread: hasIcon(children) }}>
      <Box
        flexDirection="column"
        mx="xs"
        mb={isVisible ? 'sm' : undefined}
        data-testid={groupId}
        role="group"
        aria-label={title}
        className={classNames(isVisible && 'tvx-panel-group')}
      >
        {title && isVisible && (
          <Label
            size="small"
            fontStyle="italic"
            ml="xxs"
            color={disabled ? 'sad-sky' : 'medium-gray'}
          >
            {title}
          </Label>
        )}
        <Box
          mt={isVisible ? 'xs' : undefined}
          mb={isVisible ? 'xs' : undefined}
          flexDirection={contentDirection}
          flexWrap={contentDirection === 'row' ? 'wrap' : undefined}
          {...props}
        >
          {children}
        </Box>
      </Box>
    </GroupContext>
  );
}

/**
 * Looks at direct children only; an option inside a fragment or a wrapper component is not
 * noticed. One icon is enough to spread every row of the group.
 */
function hasIcon(children: ReactNode): boolean {
  return Children.toArray(children).some(
    (child) => isValidElement<{ icon?: ReactNode }>(child) && Boolean(child.props.icon),
  );
}

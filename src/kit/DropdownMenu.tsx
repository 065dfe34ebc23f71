/*
 * Draws a button and, anchored to it, a layer with groups of action buttons. Whether the list is
 * open lives in the menu's own state; the caller hears of changes through `onVisibilityChange` but
 * can't set it. A press on an item runs its `onClick` first and then, if `closesOnClick` is set,
 * closes the list.
 */
import { type MouseEvent, type ReactNode, useId, useState } from 'react';
import { classNames } from './htmlEnhancer';
import { Label } from './Label';
import { AnchoredLayer } from './layers/AnchoredLayer';
import { listKeys } from './listKeys';
import { SvgIcon } from './SvgIcon';
import './DropdownMenu.css';

export interface MenuItem {
  title: ReactNode;
  /** Needed when the title is not a text. */
  key?: string | undefined;
  onClick?: ((event: MouseEvent) => void) | undefined;
  /**
   * The item stays in the list and can take the focus, but a press does nothing. In the look it
   * wins over `actionType`.
   */
  isDisabled?: boolean | undefined;
  actionType?: 'positive' | 'negative' | undefined;
}

export interface MenuGroup {
  title?: string | undefined;
  /**
   * Needed when two groups share a title or have none, since React tells them apart by this and
   * otherwise by `title`.
   */
  key?: string | undefined;
  items?: MenuItem[] | undefined;
}

interface DropdownMenuProps {
  /** A text, or what stands in the button: an icon, not another button. */
  title: string | ((state: { active: boolean }) => ReactNode);
  /** The name of the button when it shows only an icon. */
  'aria-label'?: string | undefined;
  groups: MenuGroup[];
  /** Makes the title look active. */
  active?: boolean | undefined;
  isDisabled?: boolean | undefined;
  /** Clicks on the title don't reach the screen behind. */
  stopClickEventPropagation?: boolean | undefined;
  /** For actions that lead to something else, such as a question. */
  closesOnClick?: boolean | undefined;
  onVisibilityChange?: ((isOpen: boolean) => void) | undefined;
}

/** A title that opens a list of actions. The list stays open until somebody turns elsewhere, unless told otherwise. */
export function DropdownMenu({
  title,
  'aria-label': name,
  groups,
  active = false,
  isDisabled = false,
  stopClickEventPropagation = false,
  closesOnClick = false,
  onVisibilityChange,
}: DropdownMenuProps) {
  const buttonId = useId();
  // Kept in state and not in a ref: the button exists only after the first drawing, and setting it
  // draws again, so that the layer gets its anchor.
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  const [isHovered, setHovered] = useState(false);
  // Hover is followed in state because a title function is told of it, which CSS alone couldn't
  // do.
  const isActive = active || isOpen || isHovered;
  const isText = typeof title === 'string';

  // Title, layer and items all open or close through here, so the state and the report to the
  // caller stay together. It doesn't compare with the current state: a second call with the same
  // value would be reported again.
  function show(next: boolean) {
    setOpen(next);
    onVisibilityChange?.(next);
  }

  return (
    <>
      <button
        ref={setButton}
        id={buttonId}
        type="button"
        data-testid="dropdown-title"
        className={classNames(
          'tvx-menu-title',
          `tvx-menu-title--${isText ? 'text' : 'icon'}`,
          isActive && 'tvx-menu-title--active',
          isDisabled && 'tvx-menu-title--disabled',
        )}
        aria-label={name}
        aria-expanded={isOpen}
        aria-disabled={isDisabled || undefined}
        onMouseEnter={() => setHovered(true)}
        onMouseLeave={() => setHovered(false)}
        onClick={(event) => {
          // Stopped before the check, so a disabled title keeps its click from the row behind it
          // too.
          if (stopClickEventPropagation) event.stopPropagation();
          if (!isDisabled) show(!isOpen);
        }}
      >
        {isText ? title : title({ active: isActive })}
        {isText && <SvgIcon iconName="arrow-down" size={1} />}
      </button>
      <AnchoredLayer
        anchor={button}
        isOpen={isOpen}
        onClose={() => show(false)}
        keepsContent
        role="group"
        aria-labelledby={buttonId}
        className="tvx-menu-list"
        data-testid={`${isText ? `${title}-` : ''}dropdown-${isOpen ? 'visible' : 'hidden'}`}
        onKeyDown={(event) => listKeys(event, 'button')}
      >
        {groups.map((group) => (
          <Group
            key={group.key ?? group.title}
            group={group}
            onItemClick={() => closesOnClick && show(false)}
          />
        ))}
      </AnchoredLayer>
    </>
  );
}

interface GroupProps {
  group: MenuGroup;
  onItemClick: () => void;
}

/**
 * Without a `key` an item goes by its title as text: two titles that are elements would both
 * become "[object Object]" and clash.
 */
function Group({ group: { title, items = [] }, onItemClick }: GroupProps) {
  return (
    <div className="tvx-menu-group">
      {title && (
        <Label fontStyle="italic" className="tvx-menu-group__title">
          {title}
        </Label>
      )}
      {items.map((item) => (
        <button
          key={item.key ?? String(item.title)}
          type="button"
          className={classNames(
            'tvx-menu-item',
            `tvx-menu-item--${item.isDisabled ? 'disabled' : (item.actionType ?? 'positive')}`,
          )}
          aria-disabled={item.isDisabled || undefined}
          onClick={(event) => {
            // `aria-disabled` only announces the state; the click still arrives and has to be
            // dropped here.
            if (item.isDisabled) return;
            item.onClick?.(event);
            onItemClick();
          }}
        >
          <Label ellipsis>{item.title}</Label>
        </button>
      ))}
    </div>
  );
}

/*
 * Builds the menu that changes a column, from the actions that the table allows. Entries are
 * declared in full, filtered by those actions and given a click handler that reports their key.
 * What then happens is up to the owner; nothing is changed here.
 */
import { DropdownMenu } from '../DropdownMenu';
import { SvgIcon } from '../SvgIcon';
import type { Column } from './column';
import { translate } from './table.texts';
import './DropdownEditColumn.css';

/**
 * The keys do three jobs: the table allows actions by them, entries are filtered by them, and a
 * click reports them.
 */
export type ColumnAction = 'RENAME_COLUMN' | 'PIN_COLUMN' | 'DELETE_COLUMN';

interface DropdownEditColumnProps {
  column: Pick<Column<never>, 'title' | 'pinned'>;
  /** What the table allows. */
  actions: readonly ColumnAction[];
  /** The last column stays. */
  isLastColumn: boolean;
  onItemClick: (action: ColumnAction) => void;
  onVisibilityChange?: ((isOpen: boolean) => void) | undefined;
}

const MENU = 'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU';
/**
 * Translation keys for the present pin state, shown beside the pin entry; a column without a pin
 * uses "none".
 */
const pins = { left: 'LEFT', right: 'RIGHT', none: `${MENU}.UNPINNED` } as const;

/** The menu of a column that people may change. */
export function DropdownEditColumn({
  column: { title, pinned },
  actions,
  isLastColumn,
  onItemClick,
  onVisibilityChange,
}: DropdownEditColumnProps) {
  // The order here is the order in the menu.
  const changes = [
    {
      key: 'RENAME_COLUMN' as const,
      title: <span data-testid="edit-column-rename">{translate(`${MENU}.RENAME_COLUMN`)}</span>,
    },
    {
      key: 'PIN_COLUMN' as const,
      title: (
        <span data-testid="edit-column-pin" className="tvx-edit-column__pin">
          {translate(`${MENU}.PIN`)}
          <em>{translate(pins[pinned ?? 'none'])}</em>
        </span>
      ),
    },
  ];
  // Kept apart from the changes so that it forms a group of its own. For the last column it is
  // still listed, but disabled.
  const removal = {
    key: 'DELETE_COLUMN' as const,
    actionType: 'negative' as const,
    isDisabled: isLastColumn,
    title: (
      <span data-testid="edit-column-remove" className="tvx-edit-column__remove">
        <SvgIcon iconName="close" size={1} />
        {translate(`${MENU}.REMOVE_COLUMN`)}
      </span>
    ),
  };
  // Keeps the allowed entries and adds the handler. With only PIN_COLUMN allowed, the changes
  // shrink to one entry and the removal group becomes empty.
  const allowed = <Item extends { key: ColumnAction }>(items: Item[]) =>
    items
      .filter(({ key }) => actions.includes(key))
      .map((item) => ({ ...item, onClick: () => onItemClick(item.key) }));
  // Empty groups are dropped, so that no title stands above nothing.
  const groups = [
    { title: translate(`${MENU}.EDIT_COLUMN`), items: allowed(changes) },
    { key: 'removal', items: allowed([removal]) },
  ].filter(({ items }) => items.length > 0);

  // With no action allowed there is no button either, rather than one that opens an empty menu.
  if (groups.length === 0) return null;
  return (
    <DropdownMenu
      title={() => <SvgIcon iconName="edit-column" size={1} />}
      aria-label={translate('TABLE.COLUMN_MENU', { title })}
      groups={groups}
      closesOnClick
      onVisibilityChange={onVisibilityChange}
    />
  );
}

/*
 * Joins the menu of a column with the popups that its entries open. Removing acts at once through
 * the tools, while renaming and pinning are first stored as the open question by way of "ask".
 * That state belongs to the owner, which can so keep this component mounted while a popup is open.
 */
import type { Column } from './column';
import { type ColumnAction, DropdownEditColumn } from './DropdownEditColumn';
import { EditColumnNamePopup } from './EditColumnNamePopup';
import { PinAColumnPopup } from './PinAColumnPopup';
import type { ColumnTools } from './useColumnTools';

interface ColumnMenuProps<Row extends object> {
  column: Column<Row>;
  tools: ColumnTools<Row>;
  onToggle: (isOpen: boolean) => void;
  /** The entry whose question is open. */
  asked: ColumnAction | undefined;
  ask: (action: ColumnAction | undefined) => void;
}

/** The menu of a column, and what its entries ask. */
export function ColumnMenu<Row extends object>({
  column,
  tools,
  onToggle,
  asked,
  ask,
}: ColumnMenuProps<Row>) {
  // A column without a label is renamed starting from its title; the new name is then stored as
  // both.
  const { id, title, label = title, pinned } = column;

  const close = () => ask(undefined);
  return (
    <>
      <DropdownEditColumn
        column={{ title, pinned }}
        actions={tools.actions}
        isLastColumn={tools.isLast}
        onVisibilityChange={onToggle}
        onItemClick={(action) => {
          // Removal asks nothing back, so it never becomes the open question.
          if (action === 'DELETE_COLUMN') tools.remove(id);
          else ask(action);
        }}
      />
      {asked === 'RENAME_COLUMN' && (
        <EditColumnNamePopup
          isOpen
          name={label}
          onClose={close}
          onRename={(name) => tools.change(id, { title: name, label: name })}
        />
      )}
      {asked === 'PIN_COLUMN' && (
        <PinAColumnPopup
          show
          pinned={pinned}
          onCloseClick={close}
          onSave={(edge) => {
            // This popup has to be closed here, whereas the rename popup calls its onClose itself
            // before it hands over the name.
            close();
            tools.change(id, { pinned: edge });
          }}
        />
      )}
    </>
  );
}

/*
 * Builds the bar above an inventory table from the table's columns, with a button that saves the
 * current filters if that is allowed. After saving, the new filter becomes the choice of the table
 * through `onChoose`.
 */
import type { ReactNode } from 'react';
import type { ListView } from '@/components/table/useServedList';
import { TableFilterBar } from '@/kit/table/TableFilterBar';
import { TableHandlersContext, TableStateContext } from '@/kit/table/tableTools';
import type { CustomFilter, FilteredEntity } from '@/requests/search/customFilters';
import { ruleOf } from '../rules/savedRule';
import type { Choice } from '../storedView';
import type { RuledColumn } from './editedRule';
import { SaveCustomFilterButton } from './SaveCustomFilterButton';

interface InventoryFilterBarProps {
  entity: FilteredEntity;
  columns: readonly RuledColumn[];
  /**
   * Turned into a rule only when no saved filter is chosen; otherwise the rule of that filter is
   * taken over whole.
   */
  view: Pick<ListView, 'filters'>;
  savedFilter: CustomFilter | undefined;
  /**
   * When this is false, the bar gets no save button at all.
   */
  maySave: boolean;
  onChoose: (choice: Choice) => void;
}

/** Among the `tools` of a table in `SavableFilters`: names its filters, and saves them under a name. */
export const InventoryFilterBar = ({
  entity,
  columns,
  view,
  savedFilter,
  maySave,
  onChoose,
}: InventoryFilterBarProps) => (
  <TableFilterBar
    columns={columns.map(({ id, label, filter }) => ({ id, title: label, filter }))}
    saveButton={
      maySave && (
        <SaveCustomFilterButton
          entityName={entity}
          // Columns may not show all that a saved filter says.
          readRule={() => savedFilter?.rule_filter ?? ruleOf(view.filters, columns)}
          onSaved={({ id }) => onChoose({ savedFilter: id })}
        />
      )
    }
  />
);

/**
 * Gives all that is inside it the same handlers and state of a table. The table and its
 * `InventoryFilterBar` belong inside the same one.
 */
export const SavableFilters = ({ children }: { children: ReactNode }) => (
  <TableHandlersContext>
    <TableStateContext>{children}</TableStateContext>
  </TableHandlersContext>
);

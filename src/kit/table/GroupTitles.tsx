/*
 * Draws the line of titles above neighbouring columns that share a group. The left, centre and
 * right stretches of the layout are joined separately, so a group that pinning has split gets a
 * title in each stretch it reaches. The joined places then go through RowParts, which sets the
 * three stretches side by side.
 */
import type { PointerEvent } from 'react';
import { joinNeighbours } from './joinNeighbours';
import type { PlacedColumn, TableLayout } from './placeColumns';
import { RowParts } from './RowParts';
import type { ColumnTools } from './useColumnTools';

interface GroupTitlesProps<Row extends object> {
  layout: TableLayout<Row>;
  tools: ColumnTools<Row>;
}

/** The titles over neighbours of one group. Screen readers hear them with the title of each column. */
export function GroupTitles<Row extends object>({ layout, tools }: GroupTitlesProps<Row>) {
  const join = (columns: readonly PlacedColumn<Row>[]) =>
    joinNeighbours(columns, ({ group }) => group);
  return (
    <div aria-hidden="true" className="tvx-table-groups">
      <RowParts
        layout={{ ...layout, left: join(layout.left), right: join(layout.right) }}
        columns={join(layout.center)}
      >
        {({ text, ids, start, width }) => (
          <div
            key={ids[0]}
            title={text}
            className="tvx-table-title tvx-table-title--group"
            style={{ left: start, width }}
          >
            <span className="tvx-text-ellipsis">{text}</span>
            {tools.canResize(ids) && (
              <span
                className="tvx-table-edge"
                {...{
                  // The ids of all columns under the title go along, so one press starts sizing
                  // the whole group; canResize was asked about the same ids.
                  onPointerDown: (press: PointerEvent<HTMLElement>) =>
                    tools.startResizing(press, ids),
                }}
              />
            )}
          </div>
        )}
      </RowParts>
    </div>
  );
}

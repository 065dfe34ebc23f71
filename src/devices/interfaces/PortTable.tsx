/*
 * Lists all ports in a table that can be sorted by its headers and can open the chosen port's
 * details right below its row. Only the sorting is state of the table; the chosen port and its
 * details come from the caller. The columns are worked out from the ports and shared by header and
 * rows, so the two line up. When details open for a port outside the window, its row is scrolled
 * into view.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { Card } from '@/kit/Card';
import { classNames } from '@/kit/htmlEnhancer';
import { HeaderSortBox } from '@/kit/table/HeaderSortBox';
import { translate } from './interfaces.texts';
import { PortMark } from './PortMark';
import { columnsOf, inOrder, nextSorting, type PortColumn, type PortSorting } from './portColumns';
import { isMissing, isUnknown, type ShownPort } from './readPorts';
import './PortTable.css';

interface PortTableProps {
  ports: readonly ShownPort[];
  /** The id of the chosen port. */
  chosen: string | undefined;
  /**
   * Called by the number button of a row. The table doesn't open anything by itself: the row opens
   * once the caller passes the id back with details.
   */
  onChoose: (id: string) => void;
  /** What is known of the chosen port, where it has no place beside the table. */
  details?: ReactNode;
}

/** All ports with what passes through them. Unlike other tables it opens a row in its place. */
export function PortTable({ ports, chosen, onChoose, details }: PortTableProps) {
  // Undefined until a header is pressed; inOrder and nextSorting both take that as a case of their
  // own.
  const [sorting, sort] = useState<PortSorting>();
  // Depends on the ports at hand, so the details row below spans the number of columns there are
  // instead of a fixed one.
  const columns = columnsOf(ports);
  return (
    <Card className="tvx-port-table">
      <table aria-label={translate('DEVICE.INTERFACES.PORTS')}>
        <thead>
          <tr>
            {columns.map(({ id, isFigure }) => {
              // False for every column but the sorted one. The same value feeds the arrow in the
              // header and aria-sort, so screen and screen reader agree.
              const order = sorting?.id === id && (sorting.isDown ? 'desc' : 'asc');
              return (
                <th
                  key={id}
                  scope="col"
                  className={cellClass(id, isFigure)}
                  aria-sort={order ? (order === 'asc' ? 'ascending' : 'descending') : undefined}
                >
                  <HeaderSortBox
                    title={translate(`DEVICE.INTERFACES.COLUMN.${id}`)}
                    sorted={order}
                    onClick={() => sort(nextSorting(id, sorting))}
                  />
                </th>
              );
            })}
          </tr>
        </thead>
        <tbody>
          {inOrder(ports, sorting).map((port) => (
            <Fragment key={port.id}>
              <PortRow
                port={port}
                columns={columns}
                isChosen={port.id === chosen}
                onChoose={() => onChoose(port.id)}
              />
              {details && port.id === chosen && (
                <tr>
                  <td ref={revealRow} colSpan={columns.length} className="tvx-port-table__details">
                    {details}
                  </td>
                </tr>
              )}
            </Fragment>
          ))}
        </tbody>
      </table>
    </Card>
  );
}

/** Who has chosen a port on the panel finds it in the list below. */
function revealRow(details: HTMLElement | null): void {
  // React calls this with the cell when it appears and with null when it goes. As a function
  // outside the component it stays the same between renders, so it isn't called again when new
  // figures arrive; an inline one would run on each render and could pull the page back while
  // someone scrolls. The row before the details is that of the port itself.
  const row = details?.closest('tr')?.previousElementSibling;
  // Without a row both edges count as 0, which passes the check below without scrolling.
  const { top = 0, bottom = 0 } = row?.getBoundingClientRect() ?? {};
  // Moves the page only if the row is cut off above or below. In a window 800 high, a row that
  // ends at 820 is scrolled to, and one from 700 to 740 stays where it is.
  if (top < 0 || bottom > innerHeight) row?.scrollIntoView();
}

interface PortRowProps {
  port: ShownPort;
  columns: readonly PortColumn[];
  /**
   * Marks the row and tells screen readers that it is expanded.
   */
  isChosen: boolean;
  /**
   * Already bound to the port by the table, so the row doesn't pass an id.
   */
  onChoose: () => void;
}

/**
 * The number cell holds the row's only button, and its label spells out the port. A row counts as
 * empty only if nothing is plugged in and the port isn't unknown either, so those two styles never
 * meet on one row.
 */
function PortRow({ port, columns, isChosen, onChoose }: PortRowProps) {
  return (
    <tr
      className={classNames(
        'tvx-port-row',
        isChosen && 'tvx-port-row--chosen',
        isMissing(port) && 'tvx-port-row--missing',
        isUnknown(port) && 'tvx-port-row--unknown',
        !port.plugged && !isUnknown(port) && 'tvx-port-row--empty',
      )}
    >
      {columns.map(({ id, isFigure, text }) => (
        <td key={id} className={cellClass(id, isFigure)}>
          {id === 'NUMBER' ? (
            // It covers the whole row.
            <button
              type="button"
              aria-expanded={isChosen}
              aria-label={translate('DEVICE.INTERFACES.PORT', { number: port.number })}
              onClick={onChoose}
            >
              {text(port)}
            </button>
          ) : (
            <>
              {id === 'STATUS' && <PortMark port={port} />}
              <span>{text(port)}</span>
              {id === 'PLUGGED' && port.plugged && <small>{port.plugged.address}</small>}
            </>
          )}
        </td>
      ))}
    </tr>
  );
}

/**
 * Used for header and body cells alike, so one style rule reaches a whole column: NUMBER becomes
 * "tvx-port-table__number". Columns with figures get a second class.
 */
const cellClass = (id: PortColumn['id'], isFigure?: boolean) =>
  classNames(`tvx-port-table__${id.toLowerCase()}`, isFigure && 'tvx-port-table__figure');

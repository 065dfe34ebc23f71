import { joinLists } from '@/platform/joinLists';
import type { WidgetColumn } from '@/requests/dashboards/widgetRecord';
import { sortingOf } from './columnOf';

type Columns = readonly WidgetColumn[];

const idsOf = (columns: Columns) => columns.map(({ id }) => id);
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * What somebody has chosen anew comes last; the others stay as people have arranged them. A colleague may
 * have chosen columns since the window was opened: these stay as well.
 */
export function joinChosen(now: Columns, opened: Columns, chosen: Columns): WidgetColumn[] {
  const known = [...now, ...chosen];
  return joinLists(idsOf(now), idsOf(opened), idsOf(chosen)).flatMap(
    (id) => known.find((column) => column.id === id) ?? [],
  );
}

/** Does to the columns, as colleagues have left them by now, only what a person has changed. */
export function joinArranged(now: Columns, before: Columns, after: Columns): WidgetColumn[] {
  const isSorted = !isSame(sortingOf(before), sortingOf(after));
  const joined = joinChosen(now, before, after).map((column) => {
    const [former, wanted] = [before, after].map((all) => all.find(({ id }) => id === column.id));
    const { sort, ...rest } = { ...column, ...(former && wanted && changedOf(former, wanted)) };
    const order = isSorted ? wanted?.sort : sort;
    return { ...rest, ...(order && { sort: order }) };
  });
  const places = idsOf(after);
  if (
    isSame(
      places,
      idsOf(before).filter((id) => places.includes(id)),
    )
  )
    return joined;
  const placeOf = ({ id }: WidgetColumn) =>
    places.includes(id) ? places.indexOf(id) : places.length;
  return joined.toSorted((one, other) => placeOf(one) - placeOf(other));
}

/** The name, width and side that people give a column. */
const changedOf = (former: WidgetColumn, wanted: WidgetColumn): Partial<WidgetColumn> => ({
  ...(former.label !== wanted.label && { label: wanted.label }),
  ...(wanted.size !== undefined && former.size !== wanted.size && { size: wanted.size }),
  ...(former.pinned !== wanted.pinned && { pinned: wanted.pinned }),
});

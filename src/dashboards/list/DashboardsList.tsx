/*
 * Lists the dashboards and lets people reorder them by pointer or keyboard. A drop becomes an id
 * and a place counted from 0 for `moveDashboard`; the list keeps no order of its own but takes it
 * from the context.
 */
import {
  type Active,
  closestCenter,
  DndContext,
  KeyboardSensor,
  type Over,
  PointerSensor,
  useSensor,
  useSensors,
} from '@dnd-kit/core';
import {
  SortableContext,
  sortableKeyboardCoordinates,
  verticalListSortingStrategy,
} from '@dnd-kit/sortable';
import { useState } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { translate } from '../dashboards.texts';
import { moveDashboard } from './changeDashboards';
import { DashboardEntry } from './DashboardEntry';
import { useDashboards } from './DashboardsContext';

/** The dashboards in their order, which people change by the grip of an entry. */
export function DashboardsList({ isFolded }: { isFolded: boolean }) {
  const { dashboards } = useDashboards();
  const [isDragging, setDragging] = useState(false);
  const sensors = useSensors(
    useSensor(PointerSensor),
    useSensor(KeyboardSensor, { coordinateGetter: sortableKeyboardCoordinates }),
  );
  const ids = dashboards.map(({ id }) => id);
  // Values for the spoken announcements: the name is that of the dragged dashboard, the place that
  // of the second argument, counted from 1. With the ids 4, 7 and 9, dragging 4 over 9 gives place
  // 3 of 3. Without a second argument it is the place where the drag began.
  const placeOf = (active: Active, { id }: Active | Over = active) => ({
    name: dashboards.find((dashboard) => dashboard.id === active.id)?.name,
    place: ids.indexOf(Number(id)) + 1,
    count: ids.length,
  });
  return (
    <DndContext
      sensors={sensors}
      collisionDetection={closestCenter}
      accessibility={{
        announcements: {
          onDragStart: ({ active }) => translate('MONITORING_DASHBOARDS.MOVING', placeOf(active)),
          onDragOver: ({ active, over }) =>
            translate('MONITORING_DASHBOARDS.MOVING', placeOf(active, over ?? active)),
          onDragEnd: ({ active, over }) =>
            translate('MONITORING_DASHBOARDS.MOVED', placeOf(active, over ?? active)),
          onDragCancel: ({ active }) => translate('MONITORING_DASHBOARDS.MOVED', placeOf(active)),
        },
      }}
      onDragStart={() => setDragging(true)}
      onDragCancel={() => setDragging(false)}
      onDragEnd={({ active, over }) => {
        setDragging(false);
        // Dropped on itself or on nothing, the entry stays and no request is sent.
        if (over && over.id !== active.id) {
          // The target's index in the full list also fits the list without the dragged one: 4
          // dropped on 9 in [4, 7, 9] gives place 2, which is behind 9 in [7, 9].
          void moveDashboard(Number(active.id), ids.indexOf(Number(over.id)));
        }
      }}
    >
      <SortableContext items={ids} strategy={verticalListSortingStrategy}>
        <ul
          className={classNames(
            'tvx-dashboards__list',
            isDragging && 'tvx-dashboards__list--moving',
          )}
        >
          {dashboards.map((dashboard) => (
            <DashboardEntry key={dashboard.id} dashboard={dashboard} isFolded={isFolded} />
          ))}
        </ul>
      </SortableContext>
    </DndContext>
  );
}

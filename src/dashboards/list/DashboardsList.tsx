import {
  closestCenter,
  DndContext,
  KeyboardSensor,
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
  return (
    <DndContext
      sensors={sensors}
      collisionDetection={closestCenter}
      onDragStart={() => setDragging(true)}
      onDragCancel={() => setDragging(false)}
      onDragEnd={({ active, over }) => {
        setDragging(false);
        if (over && over.id !== active.id) {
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

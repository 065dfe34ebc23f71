/*
 * Switches between ticking rows by hand and taking a saved filter, and reports the result as one
 * filter either way. Both choices are held side by side, so changing the way loses neither. Each
 * tick, each chosen filter and each switch calls onChange with what counts from then on.
 */
import { useState } from 'react';
import type { MonitoredEntity } from '@/requests/dashboards/widgetRecord';
import type { CustomFilter } from '@/requests/search/customFilters';
import { type ChosenFilter, pickedFilter, pickedIds } from './chosenFilter';
import type { SensorFilter } from './devicesToChoose';
import { PickDevices } from './PickDevices';
import { PickFilter } from './PickFilter';
import type { PickedIds } from './PickList';
import { PickSites } from './PickSites';
import { WaysToChoose } from './WaysToChoose';

interface RowsChoiceProps {
  entity: MonitoredEntity;
  /** What was chosen before. */
  start: ChosenFilter | undefined;
  sensorFilter?: SensorFilter | undefined;
  /**
   * Gets undefined when the present way has nothing chosen.
   */
  onChange: (filter: ChosenFilter | undefined) => void;
}

/** Says which sites or devices a table shows: by hand, or by a saved filter. */
export function RowsChoice({ entity, start, sensorFilter, onChange }: RowsChoiceProps) {
  // A filter with the visibility HIDDEN stands for rows picked by hand. Without a start, picking
  // by hand comes first.
  const [isPicked, setPicked] = useState(!start || start.visibility === 'HIDDEN');
  const [picked, setIds] = useState<PickedIds>(() => new Set(pickedIds(start)));
  // Keeps the start object itself, so going to the other way and back reports the same object,
  // which ChangeRowsModal recognises as unchanged.
  const [saved, setSaved] = useState(start?.visibility === 'HIDDEN' ? undefined : start);
  // No ids give undefined instead of a filter that matches nothing.
  const byHand = (ids: PickedIds) => (ids.size > 0 ? pickedFilter(entity, [...ids]) : undefined);

  // Passes on the new ids directly, since the state still holds the old ones until the next
  // render.
  function pick(ids: PickedIds) {
    setIds(ids);
    onChange(byHand(ids));
  }
  function choose(filter: CustomFilter) {
    setSaved(filter);
    onChange(filter);
  }
  return (
    <>
      <WaysToChoose
        entity={entity}
        isPicked={isPicked}
        onChange={(next) => {
          setPicked(next);
          // With three devices ticked and no saved filter, switching to filters reports undefined,
          // and switching back reports the three again.
          onChange(next ? byHand(picked) : saved);
        }}
      />
      {!isPicked ? (
        <PickFilter entity={entity} chosen={saved} onChoose={choose} />
      ) : entity === 'AGENT' ? (
        <PickSites picked={picked} onPick={pick} />
      ) : (
        <PickDevices picked={picked} onPick={pick} sensorFilter={sensorFilter} />
      )}
    </>
  );
}

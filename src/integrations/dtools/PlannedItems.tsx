/*
 * Lists the planned items with a device picker each and hands the pairs to onImport. The pairs
 * live in one map from item Id to device id, from which the taken devices, the count on the button
 * and each line's value are derived. A device therefore belongs to one item at most, and choosing
 * it in one line removes it from the others.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Select } from '@/kit/select/Select';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './dtools.texts';
import type { PlannedItem } from './dtoolsService';
import './PlannedItems.css';

/**
 * The picker's value for no device; it is never stored in the map.
 */
const NONE = 'none';

interface PlannedItemsProps {
  items: readonly PlannedItem[];
  /** Leaves the screen once the service has accepted it; resolves with whether it has. */
  onImport: (paired: ReadonlyMap<string, number>) => Promise<boolean>;
}

/** Each line offers the devices that no other line has. */
export function PlannedItems({ items, onImport }: PlannedItemsProps) {
  const [paired, setPaired] = useState<ReadonlyMap<string, number>>(new Map());
  // The map builds new objects in a new array, so sorting does not reorder the list of the device
  // service.
  const devices = useLive(() =>
    inject('deviceService')
      .data.devices.map(({ id, name, ip }) => ({ id, title: ip ? `${name} (${ip})` : name }))
      .sort((a, b) => a.title.localeCompare(b.title)),
  );
  const taken = new Set(paired.values());
  const [isImporting, setImporting] = useState(false);

  async function send() {
    setImporting(true);
    // The button is freed only when the import was not accepted; after a success the screen is
    // left, so it stays busy until then.
    if (!(await onImport(paired))) setImporting(false);
  }

  function pair(itemId: string, value: string) {
    // Changes a copy, because React would take the same map for no change and not draw again.
    const next = new Map(paired);
    // Deleting rather than storing an empty value keeps paired.size equal to the number of chosen
    // devices. The picker hands back text, so '12' is stored as the number 12.
    if (value === NONE) next.delete(itemId);
    else next.set(itemId, Number(value));
    setPaired(next);
  }

  return (
    <TitledCard
      title={translate('DTOOLS.PAIR.ITEMS', { count: items.length })}
      actions={
        <Button
          variant="positive"
          disabled={paired.size === 0}
          loading={isImporting}
          onClick={() => void send()}
        >
          {translate('DTOOLS.PAIR.IMPORT', { count: paired.size })}
        </Button>
      }
    >
      {items.length === 0 && <p>{translate('DTOOLS.PAIR.NO_ITEMS')}</p>}
      <ul className="tvx-planned-items">
        {items.map(({ Id, Name, Manufacturer, Model, Room }) => {
          const own = paired.get(Id);
          // The line's own device has to stay on offer, or its picker could not show it. With
          // devices 1, 2 and 3, and 1 taken by the first item and 2 by the second, the first
          // offers 1 and 3, and an unpaired item offers only 3.
          const free = devices.filter(({ id }) => id === own || !taken.has(id));
          return (
            <CardRow
              key={Id}
              name={Name ?? Id}
              hint={[Manufacturer, Model, Room].filter(Boolean).join(' · ')}
            >
              <div>
                <Select
                  aria-label={Name ?? Id}
                  filterPlaceholder={translate('DTOOLS.PAIR.FIND')}
                  value={String(own ?? NONE)}
                  onChange={({ target }) => pair(Id, target.value)}
                  groups={[
                    {
                      key: 'devices',
                      items: [
                        { value: NONE, title: translate('DTOOLS.PAIR.NO_DEVICE') },
                        ...free.map(({ id, title }) => ({ value: String(id), title })),
                      ],
                    },
                  ]}
                />
              </div>
            </CardRow>
          );
        })}
      </ul>
    </TitledCard>
  );
}

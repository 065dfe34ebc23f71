/*
 * Shows in the gallery how saved filters are chosen, with sample data. One example lists the
 * filters as cards with a link to make another, the other picks a type of device. Each holds its
 * choice in its own state, so nothing is chosen at first.
 */
import { useEffect, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { customFilters } from '@/requests/search/customFilters';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { DeviceTypeSelectFilter } from '../filters/DeviceTypeSelectFilter';
import { CustomFiltersCard } from './CustomFiltersCard';
import { NewFilterLink } from './NewFilterLink';

/**
 * A site from the sample data; once it is known, the first example takes the sample session as
 * ready.
 */
const SITE = 107_001;

export const entry: GalleryEntry = {
  name: 'Saved filters',
  use: 'Where people choose which sites or devices a table shows. Cards tell, preview and edit a filter.',
  examples: {
    'To choose one, or make another': Chooser,
    'One type of device, above a column that has its name': TypeChooser,
  },
  isDrawnOnce: true,
};

function Chooser() {
  // `void` keeps the effect from returning anything, as React would take a returned value for a
  // clean-up function.
  useEffect(() => void openSampleSite(), []);
  // The cards are drawn only after that, so they don't ask for filters before there is a session.
  const isSignedIn = useLive(() => inject('agentService').getAgent(SITE) !== undefined);
  return isSignedIn && <Filters />;
}

/**
 * The narrow box stands in for the width of a column.
 */
function TypeChooser() {
  const [type, choose] = useState<unknown>();
  return (
    <div style={{ width: 180 }}>
      <DeviceTypeSelectFilter id="type" title="Type" value={type} onChange={choose} />
    </div>
  );
}

/**
 * Only the id is kept. A filter that was just made is chosen by its id as well, and its card is
 * marked as soon as the list contains it.
 */
function Filters() {
  const [chosen, choose] = useState<number>();
  return (
    <Card flexDirection="column" style={{ maxWidth: 480 }}>
      <Loaded reply={useAnswer(customFilters())}>
        {(filters) =>
          filters.map((filter) => (
            <CustomFiltersCard
              key={filter.id}
              list="saved-filters"
              filter={filter}
              showPreview
              isSelected={filter.id === chosen}
              onChange={() => choose(filter.id)}
            />
          ))
        }
      </Loaded>
      <NewFilterLink entity="DEVICE" onSelect={({ id }) => choose(id)} />
    </Card>
  );
}

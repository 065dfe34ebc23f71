/*
 * Makes a card for each offered overlay and a fixed one for single values, then filters them by
 * the typed text. A click on an overlay opens ReviewOverlay, and the fixed card leads through
 * openBrowser to the list of values; both ways check hasSensorsLeft before they open a layer. The
 * same cards serve the full layout and the compact one in a dropdown.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { findCards } from '@/components/findCards';
import { getIconByCategory } from '@/components/getIconByCategory';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { SearchInputBox } from '@/components/SearchInputBox';
import { WidgetCards } from '@/components/WidgetCards';
import { openLayer } from '@/kit/layers/openLayer';
import { hasSensorsLeft } from '../../budget/sensorLimit';
import type { SensorPlace } from '../../sensorPlace';
import { type MibOverlay, mibOverlays, offeredOverlays } from '../overlays/mibOverlays';
import { ReviewOverlay } from '../overlays/ReviewOverlay';
import { translate } from '../snmpSensors.texts';
import { openBrowser } from './openBrowser';

interface SensorCardsProps {
  place: SensorPlace;
  /** In one column, for the list under a button. */
  layout?: 'full' | 'compact';
}

/** What a device can be watched with: a card for each ready-made set, and one for single values. */
export function SensorCards({ place, layout = 'full' }: SensorCardsProps) {
  const { answer, isLoading } = useAnswer(mibOverlays(place.deviceId));
  const [text, setText] = useState('');
  // The title counts these, before the search and without the card for single values: 3 overlays
  // give a count of 3 above 4 cards. Until the answer is there, the single card stands alone.
  const overlays = offeredOverlays(answer ?? []);
  // The single card goes through the search as well, so the list can become empty, and then the
  // placeholder shows.
  const cards = findCards(
    [
      ...overlays.map((overlay) => cardOf(overlay, place)),
      {
        id: 'SINGLE',
        title: translate('ADD_SNMP.SINGLE'),
        description: translate('ADD_SNMP.SINGLE_HINT'),
        tag: 'SNMP',
        button: { iconName: 'plus' as const },
        // Needs no check here, as openBrowser tests the collector's version and the sensors left.
        onClick: () => openBrowser(place),
      },
    ],
    text,
  );
  const isFull = layout === 'full';
  return (
    <div className={`tvx-sensor-cards tvx-sensor-cards--${layout}`}>
      {isFull && overlays.length > 0 && (
        <SearchInputBox
          searchText={text}
          onSearch={setText}
          placeholder={translate('ADD_SNMP.FIND_CARD')}
        />
      )}
      <WidgetCards
        layout={layout}
        title={translate('OVERLAYS.AVAILABLE', { count: overlays.length })}
        widgetsList={cards}
        loading={isLoading && !answer}
        searchText={text}
        onSearch={setText}
      />
      <NoResultPlaceholder
        show={cards.length === 0}
        searchText={text}
        iconSize={isFull ? 'large' : 3}
      />
    </div>
  );
}

function cardOf(overlay: MibOverlay, place: SensorPlace) {
  // A cost of 0 is still shown; only null or undefined leaves it out. An empty description is left
  // out, too.
  const { id, display_name, category, description, sensor_cost: cost } = overlay;
  return {
    id: String(id),
    title: display_name,
    icon: { iconName: getIconByCategory(category) },
    ...(cost != null && { tagDescription: translate('OVERLAYS.COST', { count: cost }) }),
    tag: 'SNMP',
    ...(description && { description }),
    // The check runs at the click, not when the card is made, since the number of sensors left can
    // change in between.
    onClick: () => {
      if (hasSensorsLeft(place.agentId)) openLayer(ReviewOverlay, { place, overlay });
    },
  };
}

/*
 * Draws a card for each linked overlay in the answer of mibOverlays, as a table or as single
 * values depending on its layout.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import type { SensorPlace } from '../../sensorPlace';
import { mibOverlays } from './mibOverlays';
import { ScalarOverlay } from './ScalarOverlay';
import { TableOverlay } from './TableOverlay';

/** The ready-made sets that a device is read for, each in a card of its own. */
export function LinkedOverlays({ place }: { place: SensorPlace }) {
  const reply = useAnswer(mibOverlays(place.deviceId));
  return (
    <Loaded reply={reply}>
      {(overlays) =>
        overlays
          .filter(({ is_linked }) => is_linked)
          .map((overlay) => {
            // An absent, null or empty list of tables leaves this undefined, and the set is drawn
            // as single values. With two tables only the first gets a card.
            const [table] = overlay.layout.tables ?? [];
            return table ? (
              <TableOverlay key={overlay.id} place={place} overlay={overlay} table={table} />
            ) : (
              <ScalarOverlay key={overlay.id} place={place} overlay={overlay} />
            );
          })
      }
    </Loaded>
  );
}

/*
 * Draws the map's view buttons from one table, whose rows pair an icon and a text with a call on
 * the drawing. The drawing is fetched through getMap at the moment of a press, so a press while
 * there is none does nothing.
 */
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './map.texts';
import type { MapDrawing } from './mapDrawing';

/**
 * Zooming out divides by what zooming in multiplies by, so one press of each leads back to the
 * same zoom unless a limit of the drawing cuts one of them short.
 */
const STEP = 1.3;

const tools = [
  { icon: 'zoom-in', text: 'NETWORK_TOPOLOGY.ZOOM_IN', use: (map) => map.zoomBy(STEP) },
  { icon: 'zoom-out', text: 'NETWORK_TOPOLOGY.ZOOM_OUT', use: (map) => map.zoomBy(1 / STEP) },
  { icon: 'fit-map', text: 'NETWORK_TOPOLOGY.FIT', use: (map) => map.fit() },
] as const satisfies { icon: string; text: TextKey; use: (map: MapDrawing) => void }[];

/** Nearer, farther, everything. */
export function ViewTools({ getMap }: { getMap: () => MapDrawing | null }) {
  return (
    <div className="tvx-view-tools">
      {tools.map(({ icon, text, use }) => (
        <Button
          key={icon}
          type="navigation"
          aria-label={translate(text)}
          title={translate(text)}
          onClick={() => {
            const map = getMap();
            if (map) use(map);
          }}
        >
          <SvgIcon iconName={icon} size={2} />
        </Button>
      ))}
    </div>
  );
}

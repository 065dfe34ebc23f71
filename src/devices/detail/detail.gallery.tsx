/*
 * Shows the screen of a device in the gallery in both its hosts, the side panel and another
 * screen. Both examples open the sample site and list its first devices as buttons; a click keeps
 * the choice in local state, and that draws the detail. Until then no device is shown.
 */
import { useEffect, useState } from 'react';
import { SidePanel } from '@/components/sidePanel/SidePanel';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { DeviceDetail } from './DeviceDetail';
import { DeviceDetailsSidePanel } from './DeviceDetailsSidePanel';

export const entry: GalleryEntry = {
  name: 'Screen of a device',
  use: 'Beside a table of many sites: the side panel. Inside a screen of one site: embedded.',
  examples: { 'In a side panel': InPanel, 'Inside another screen': Embedded },
  isDrawnOnce: true,
};

const SHOWN = 5;

/**
 * Gives fewer entries when the site has fewer devices, and an empty list before there are any.
 */
const readFirst = () =>
  inject('deviceService')
    .data.devices.slice(0, SHOWN)
    .map(({ id, agent_id, enriched_name }) => ({ id, agent_id, name: enriched_name }));

function useSampleDevices() {
  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useEffect(() => void openSampleSite(), []);
  return useLive(readFirst);
}

function InPanel() {
  const devices = useSampleDevices();
  const [chosen, setChosen] = useState<(typeof devices)[number]>();
  // Kept apart from `chosen`, so a panel that was folded stays folded when another device is
  // chosen.
  const [isOpen, setOpen] = useState(true);
  return (
    <div style={{ display: 'flex', justifyContent: 'space-between', height: 720 }}>
      <div>
        {devices.map((device) => (
          <Button key={device.id} type="navigation" onClick={() => setChosen(device)}>
            {device.name}
          </Button>
        ))}
      </div>
      {chosen && (
        <SidePanel
          record={chosen.id}
          open={isOpen}
          onToggleBox={setOpen}
          onClose={() => setChosen(undefined)}
        >
          <DeviceDetailsSidePanel device={chosen} onClose={() => setChosen(undefined)} />
        </SidePanel>
      )}
    </div>
  );
}

function Embedded() {
  const devices = useSampleDevices();
  // Only the id is kept here, as `DeviceDetail` finds its device by that, while the side panel is
  // handed the whole entry.
  const [id, setId] = useState<number>();
  return (
    <div>
      {devices.map((device) => (
        <Button key={device.id} type="navigation" onClick={() => setId(device.id)}>
          {device.name}
        </Button>
      ))}
      {id && (
        <div style={{ height: 560 }}>
          <DeviceDetail deviceId={id} />
        </div>
      )}
    </div>
  );
}

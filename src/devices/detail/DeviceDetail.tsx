import { useEffect, useState } from 'react';
import { LoadingBox } from '@/kit/LoadingBox';
import { inject } from '@/platform/injector';
import { runAfter } from '@/platform/lifetime';
import { DeviceDetailPage } from './DeviceDetailPage';
import type { DeviceTabKey } from './deviceParts';

/** Who goes through many devices, as on a map, does not have each of them read. */
const PAUSE = 600;

interface DeviceDetailProps {
  /** A device of the open site. What is no number changes nothing. */
  deviceId: number | string | undefined;
  isNarrowView?: boolean;
}

/** The screen of a device inside another one that selects devices in place. */
export function DeviceDetail({ deviceId, isNarrowView }: DeviceDetailProps) {
  const [id, setId] = useState<number>();
  const [isWaiting, setWaiting] = useState(true);
  const [tab, setTab] = useState<DeviceTabKey>('info');
  const asked = Number.parseInt(String(deviceId), 10);
  if (!Number.isNaN(asked) && asked !== id) {
    setId(asked);
    setWaiting(true);
    setTab('info');
  }
  useEffect(() => {
    const selection = new AbortController();
    const { setCurrentDeviceId } = inject('deviceDetailService');
    setCurrentDeviceId(id ?? null);
    if (id !== undefined) runAfter(PAUSE, () => setWaiting(false), selection.signal);
    return () => {
      selection.abort();
      setCurrentDeviceId(null);
    };
  }, [id]);

  if (id === undefined || isWaiting) return <LoadingBox loading />;
  return (
    <DeviceDetailPage
      key={id}
      deviceId={id}
      tab={tab}
      onTabChange={setTab}
      isNarrowView={isNarrowView}
    />
  );
}

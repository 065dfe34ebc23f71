/*
 * Gathers the troubles of a device and draws a banner for each, in a compact view together with
 * the nearest actions. readTroubles collects what troublesOf judges by, from the connections, the
 * agent and the restarts. The component then filters and splits the result, and draws nothing at
 * all if neither troubles nor compact extras are left.
 */
import { isStateUnknown } from '@/domain/core/isStateUnknown';
import type { Device } from '@/domain/devices/Device';
import { Card } from '@/kit/Card';
import { classNames } from '@/kit/htmlEnhancer';
import { inject } from '@/platform/injector';
import { isRestarting } from '../actions/restarts';
import { readConnections } from '../connections/readConnections';
import { useDevice, useDeviceHost, useIsCompact } from '../detail/DeviceHost';
import { DeviceStatusBadge } from '../detail/DeviceStatusBadge';
import { NearActions } from '../detail/NearActions';
import { nearActions } from '../detail/possibleActions';
import { type Trouble, troublesOf } from './deviceTroubles';
import { TroubleBanner } from './TroubleBanner';
import './DeviceState.css';

/** What is wrong with the device, in words. Where the header has no room, also how it is. */
export function DeviceState() {
  const { isNarrowView } = useDeviceHost();
  const isCompact = useIsCompact();
  const troubles = (useDevice(readTroubles) ?? []).filter(
    // On a page it stands above everything.
    ({ kind }) => isNarrowView || kind !== 'SITE_OFFLINE',
  );
  // Asks for a single action, as only their presence matters here.
  const hasActions = useDevice((device) => nearActions(device, 1).length > 0);
  // A compact view that is not narrow shows the status badge, so the card is worth drawing even
  // without actions. A narrow one has no badge and needs at least one action.
  const hasMore = isCompact && (!isNarrowView || hasActions);
  if (troubles.length === 0 && !hasMore) return null;
  // Set apart only for the compact view, where the reasons come before the actions and this comes
  // after them. Elsewhere all troubles keep the order that troublesOf gave them.
  const down = troubles.filter(({ kind }) => kind === 'DOWN');
  const reasons = troubles.filter(({ kind }) => kind !== 'DOWN');
  return (
    <Card
      Component="section"
      flexDirection="column"
      className={classNames('tvx-device-state', isCompact && 'tvx-device-state--compact')}
    >
      {isCompact && !isNarrowView && <DeviceStatusBadge />}
      {banners(isCompact ? reasons : troubles)}
      {isCompact && (
        <>
          <NearActions most={2} />
          {/* What brings the device back stands above what deletes it. */}
          {banners(down)}
        </>
      )}
    </Card>
  );
}

/**
 * The kind is the React key, so a kind must not occur twice among the troubles of one device.
 */
const banners = (troubles: readonly Trouble[]) =>
  troubles.map((trouble) => <TroubleBanner key={trouble.kind} {...trouble} />);

/**
 * Looks up services and connections here, so that troublesOf gets by with plain values and its
 * rules can be tested without an application.
 */
const readTroubles = (device: Device) =>
  troublesOf(device, {
    connections: readConnections(device),
    isSiteUnknown: isStateUnknown(inject('agentService').getAgent(device.agent_id)),
    isRestarting: isRestarting(device),
    isAvDevice: device.isWyrestormType() || device.isLibertyAVType(),
  });

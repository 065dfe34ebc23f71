/*
 * Narrows the grouped catalogue of alert events to what can happen to a given device or to a site.
 * Both functions build new groups and leave the catalogue's own as they are. A group may end up
 * empty; readWatchedEvents drops those.
 */
import '@/domain/core/entities.texts';
import { type AlertEventGroup, getGroupedEvents } from '@/domain/alerts/alertEvents';
import { canPing } from '@/domain/core/presentation/openedSite';
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';

/** What a shared alert can watch on this device. */
export function eventsOfDevice(
  { protocol }: Pick<Device, 'protocol'>,
  site: Pick<Agent, 'capabilities' | 'hasPeriodicRTDCapability'> | undefined,
): AlertEventGroup[] {
  // Both must hold. Without a site this is falsy, and the whole performance group falls away.
  const isMeasured = canPing(site) && site?.hasPeriodicRTDCapability();
  return Object.entries(getGroupedEvents('device'))
    .filter(([key]) => isMeasured || key !== 'device_connection_performance_events')
    .map(([, { name, events }]) => ({
      name,
      events: events.filter(({ id }) => protocol === 'IP' || id !== 'device_heartbeat_lost'),
    }));
}

/** What a shared alert can watch on a site; the speed of its connection stands apart. */
export function eventsOfSite(): AlertEventGroup[] {
  // The speed test is filtered out of its group here and collected again in the last one, so it is
  // listed once.
  const groups = Object.values(getGroupedEvents('agent_'));
  const isSpeedTest = ({ id }: { id: string }) => id === 'agent_speed_test';
  return [
    ...groups.map(({ name, events }) => ({
      name,
      events: events.filter((event) => !isSpeedTest(event)),
    })),
    {
      name: 'TEAM_ALERTS.PERFORMANCE',
      events: groups.flatMap(({ events }) => events).filter(isSpeedTest),
    },
  ];
}

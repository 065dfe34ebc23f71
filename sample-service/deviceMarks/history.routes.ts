/*
 * Answers with a device's changes since it was first seen and closes with a CREATED entry, so even
 * a device that never changed has one event.
 */
import type { AddRoutes } from '../core/routes';

/** When a device came and went, the latest first. */
export const addRoutes: AddRoutes = ({ device, world }) => {
  device.get('/history/network/event', (c) => {
    const { first_seen_on } = c.var.device;
    const changes = world.records.timeline.changesOf(c.var.device, Date.parse(first_seen_on));
    return c.json([
      ...changes.map(({ at, isUp }) => ({
        event: isUp ? 'UP' : 'DOWN',
        timestamp: new Date(at).toISOString(),
      })),
      { event: 'CREATED', timestamp: first_seen_on },
    ]);
  });
};

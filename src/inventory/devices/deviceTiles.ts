/*
 * Pairs each tile with the column filters that it stands for. The sensor tile turns
 * availableSensors round, from id and label to label and id, because sensorsRule reads the ids
 * from the values of its group; a kind added there joins the tile by itself.
 */
import type { Tile } from '../tile';
import { availableSensors } from './sensorsRule';

/**
 * One object shared by two tiles, so it must not be changed in place.
 */
const siteOnline = { id: 'agentName', value: { CONFIGURATION: { CONFIGURATION: 'Online' } } };

/** The tiles above the table of devices that filter it. */
export const deviceTiles = {
  online: { keyId: 'devices-online', filters: [{ id: 'status', value: 'ONLINE' }] },
  important: { keyId: 'devices-important', filters: [{ id: 'importance', value: 'VITAL' }] },
  importantOffline: {
    keyId: 'devices-importantOffline',
    filters: [{ id: 'importance', value: 'VITAL' }, { id: 'status', value: 'OFFLINE' }, siteOnline],
  },
  withSensors: {
    keyId: 'devices-withSensors',
    filters: [
      {
        id: 'sensors',
        value: {
          CONFIGURATION: { CONFIGURATION: 'ALL' },
          SENSORS: Object.fromEntries(
            Object.entries(availableSensors).map(([id, label]) => [label, id]),
          ),
        },
      },
    ],
  },
  setupToBeConfigured: {
    keyId: 'devices-setupToBeConfigured',
    filters: [
      { id: 'setup_integrations', value: { statusGroup: { status: 'LOCKED' } } },
      { id: 'status', value: 'ONLINE' },
      siteOnline,
    ],
  },
} satisfies Record<string, Tile>;

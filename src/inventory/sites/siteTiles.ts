import type { Tile } from '../tile';

/** The tiles above the table of sites that filter it. */
export const siteTiles = {
  offline: {
    keyId: 'sites-offline',
    filters: [{ id: 'status', value: 'OFFLINE' }],
  },
  withImportantOffline: {
    keyId: 'sites-withImportantOffline',
    filters: [
      { id: 'importantDevicesOffline', value: 'WITH_IMPORTANT_OFFLINE' },
      { id: 'status', value: 'ONLINE' },
    ],
  },
  securityIssues: {
    keyId: 'sites-securityIssues',
    filters: [
      {
        id: 'securityIssues',
        value: {
          CONFIGURATION: { CONFIGURATION: 'WITH_ISSUES' },
          securityIssues: { tcpOpenPort: true, upnpPortForwarding: true },
        },
      },
      { id: 'status', value: 'ONLINE' },
    ],
  },
} satisfies Record<string, Tile>;

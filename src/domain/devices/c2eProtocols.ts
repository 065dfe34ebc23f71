import type { IconName } from '@/kit/SvgIcon';

interface C2eProtocol {
  name: string;
  /** The kind of access. */
  label: string;
  icon: IconName;
  /** What the service is asked for, and calls it afterwards. */
  request: string;
  /** False: nobody chooses it for a connection of their own. */
  configurable?: false;
}

const portal = { label: 'Web Portal', icon: 'web' } as const;
const terminal = { label: 'Console Access', icon: 'ssh' } as const;

/** The ways into a device from outside, in the order in which people choose. */
export const c2eProtocols: Record<string, C2eProtocol | undefined> = {
  rdp: { name: 'RDP', label: 'Remote Desktop', icon: 'rdp', request: 'rdp' },
  http: { name: 'HTTP', ...portal, request: 'http' },
  https: { name: 'HTTPS', ...portal, request: 'https' },
  'http-proxy': { name: 'HTTP', ...portal, request: 'http', configurable: false },
  'http-alt': { name: 'HTTP', ...portal, request: 'http', configurable: false },
  telnet: { name: 'Telnet', ...terminal, request: 'telnet' },
  ssh: { name: 'SSH', ...terminal, request: 'ssh' },
  tcp: { name: 'TCP', label: 'TCP direct', icon: 'web', request: 'tcp', configurable: false },
};

/** Such a connection opens in a browser window; plain TCP gives an address for the person's own client. */
export const isSecure = (protocol: string): boolean => protocol !== 'tcp';

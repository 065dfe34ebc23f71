/** The collector in whose own page the application was opened. */
interface AgentInformation {
  platform?: string;
  mac_address?: string;
}

const LOGO_NAMES: Record<string, string> = {
  debian: 'debian',
  docker: 'docker',
  luxul: 'luxul',
  netgear: 'netgear',
  qnap: 'qnap',
  raspberry: 'raspberry-pi',
  syno: 'synology',
  ubuntu_core_private: 'tarvex-box',
  ubuntu_core_public: 'ubuntu',
  ubuntu_core_virtualbox: 'virtualbox',
  win: 'windows',
};

/** The first boxes were Raspberry Pis with network addresses of their own. */
const BOX_ADDRESSES = ['F4:4D:30', 'F0:23:B9'];

export function getPlatformLogoName(agent: AgentInformation | null): string | undefined {
  const { platform = '', mac_address = '' } = agent ?? {};
  const isBox = BOX_ADDRESSES.some((prefix) => mac_address.startsWith(prefix));
  return platform === 'raspberry' && isBox ? 'tarvex-box' : LOGO_NAMES[platform];
}

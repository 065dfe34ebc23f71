import { splitAddress } from '@/components/header/DeviceHeader';

/** What tells devices of one site apart stands out. */
export function IpAddresses({ ipAddress }: { ipAddress: string }) {
  const [network, host] = splitAddress(ipAddress);
  return (
    <>
      {network}
      <b>{host}</b>
    </>
  );
}

import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { isAndroid, isIOS, isIpad } from '@/platform/platformDetector';
import { settings } from '@/platform/settings';
import type { OwnAddress } from './ownAddress';

export type Found = Pick<Device, 'id' | 'mac' | 'ip_addresses' | 'keyed_tags' | 'enriched_type'>;

/** The ids that the catalogue of types has for them. */
const PHONE = '9';
const TABLET = '10';
const ROUTER = '6';
const COLLECTOR = '2';

/** What a device is recognised as: its type, and a name where it can be told. */
export interface Recognised {
  type: string;
  name?: string;
}

export function isPhoneItself({ mac, ip_addresses }: Found, own: OwnAddress): boolean {
  // Where the phone doesn't tell its address, it must not be mistaken for a device without one.
  return Boolean((own.mac && mac === own.mac) || (own.ip && ip_addresses?.includes(own.ip)));
}

export function describePhone(): Recognised {
  if (isAndroid()) return { type: PHONE, name: 'My Android' };
  if (isIpad()) return { type: TABLET, name: 'My iPad' };
  return isIOS() ? { type: PHONE, name: 'My iPhone' } : { type: PHONE };
}

/** The gateway and the collector's own box; one device can be both. */
export function recognise(
  { ip_addresses }: Found,
  collectorIp: string | undefined,
  gatewayIp: string | undefined,
): Recognised[] {
  const has = (ip: string | undefined) => Boolean(ip && ip_addresses?.includes(ip));
  const isNorbek = settings.APPLICATION_IDENTIFIER === 'norbek';
  const recognised: Recognised[] = [];
  if (has(gatewayIp)) {
    console.info('Found gateway');
    recognised.push({ type: ROUTER, name: 'Router' });
  }
  if (has(collectorIp)) {
    console.info(`found Agent with IP ${ip_addresses?.[0]}`);
    recognised.push({ type: COLLECTOR, name: isNorbek ? 'Norbek' : 'Varaduv Uzadova' });
  }
  return recognised;
}

export type Category = 'family' | 'tech';

export function categoryOf({ enriched_type }: Found, isRecognised: boolean): Category | undefined {
  const { isFamilyType, isTechType } = inject('userTypeService');
  const { identifier } = enriched_type;
  if (isFamilyType(identifier)) return 'family';
  return isRecognised || isTechType(identifier) ? 'tech' : undefined;
}

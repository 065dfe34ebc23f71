import type { DevicePort } from '@/domain/devices/outlets/interfacesService';

/**
 * Devices that call their ports by name tell them in no order of use, so those follow the index; others,
 * and accounts whose service has mended it, keep the order of the service.
 */
export function sortInterfaces(ports: readonly DevicePort[], isPatched: boolean): DevicePort[] {
  const hasNames = ports.some(({ outlet }) => /^[a-z]/i.test(outlet?.id ?? ''));
  if (isPatched || !hasNames) return [...ports];
  const index = ({ outlet }: DevicePort) => outlet?.details?.if_index ?? Number.MAX_SAFE_INTEGER;
  return ports.toSorted((a, b) => index(a) - index(b));
}

interface StackMember<Port> {
  /** The switch of a stack; undefined for a switch that stands alone. */
  member?: string;
  ports: Port[];
}

/** The ports of each switch of a stack: the numbered ones in their order, then the others by name. */
export function byStackMember<Port extends { member?: string | undefined }>(
  ports: readonly Port[],
): StackMember<Port>[] {
  const names = [...new Set(ports.flatMap(({ member }) => member ?? []))].sort(order);
  const stack: StackMember<Port>[] = names.map((member) => ({
    member,
    ports: ports.filter((port) => port.member === member),
  }));
  const others = ports.filter(({ member }) => member === undefined);
  return others.length > 0 ? [...stack, { ports: others }] : stack;
}

const isWhole = (text: string) => /^\d+$/.test(text);

function order(a: string, b: string): number {
  if (isWhole(a) && isWhole(b)) return Number(a) - Number(b);
  if (isWhole(a) || isWhole(b)) return isWhole(a) ? -1 : 1;
  return a < b ? -1 : 1;
}

/** The last number of "1/0/7" stands on the case. */
export const numberOnCase = (portNumber: string): string => portNumber.split('/').at(-1) ?? '';

/** Whether the ports stand on the case as on most switches: counted from 1, none left out. */
export const isCounted = (ports: readonly { place: string }[]): boolean =>
  ports.length > 1 && ports.every(({ place }, index) => place === String(index + 1));

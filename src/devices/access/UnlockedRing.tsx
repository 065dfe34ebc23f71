import { Ring } from '@/kit/status/Ring';

/** The share of a device's keys that needs nobody any more. */
export function UnlockedRing({ percentage }: { percentage: number }) {
  return (
    <Ring
      size={28}
      radius={11}
      strokeWidth={4}
      percentage={percentage}
      aria-label={`${percentage}%`}
    />
  );
}

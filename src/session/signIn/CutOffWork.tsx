import { cutOffWork } from '@/api/cutOffWork';
import { useLive } from '@/platform/live';

/** Work that the end of the session has cut off. It may still be ending when this shows. */
export function CutOffWork() {
  const lines = useLive(cutOffWork);
  return lines.map((line) => <p key={line}>{line}.</p>);
}

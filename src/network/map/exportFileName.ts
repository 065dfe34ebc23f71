import { twoDigits } from '@/platform/figures';

export type ExportKind = 'png' | 'svg' | 'excel';

/** Named after the site and the time on this device's clock. */
export function exportFileName(kind: ExportKind, site: string, time: Date): string {
  const month = twoDigits(time.getMonth() + 1);
  const clock = `${twoDigits(time.getHours())}-${twoDigits(time.getMinutes())}`;
  const stamp = `${time.getFullYear()}-${month}-${time.getDate()}_${clock}`;
  return kind === 'excel'
    ? `network-topology-${site}_${stamp}_visio_v1.xlsx`
    : `network-topology-${site}-${stamp}.${kind}`;
}

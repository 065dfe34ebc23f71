import type { Device } from '@/domain/devices/Device';

interface CameraDetails {
  profiles?: { token: string }[] | null;
  /** The picture sizes in use, by the token of a profile. */
  activeSources?: Record<string, { width?: number; height?: number } | undefined> | null;
  capabilities?:
    | (Record<string, unknown> & {
        extension?: { deviceIO?: Record<string, unknown> | null } | null;
      })
    | null;
}

type Known = Pick<Device, 'details'>;

const detailsOf = ({ details }: Known): CameraDetails => (details ?? {}) as CameraDetails;

/** Each with the size of its picture, as long as it is in use. */
export function videoProfiles(device: Known) {
  const { profiles, activeSources } = detailsOf(device);
  return (profiles ?? []).map(({ token }) => {
    const { width = 0, height = 0 } = activeSources?.[token] ?? {};
    return { token, resolution: width > 0 && height > 0 ? { width, height } : undefined };
  });
}

/** Live pictures come in the smallest size that the camera sends. */
export function calculateLowerResolution(device: Known) {
  const [smallest] = videoProfiles(device)
    .flatMap(({ resolution }) => resolution ?? [])
    .sort((a, b) => a.width * a.height - b.width * b.height);
  return smallest;
}

const COUNTED = {
  video_sources: 'VideoSources',
  video_outputs: 'VideoOutputs',
  audio_sources: 'AudioSources',
  audio_outputs: 'AudioOutputs',
} as const;

type Counted = keyof typeof COUNTED;

/** How many inputs and outputs a camera has; what it doesn't tell is left out. */
export function cameraCapabilities(device: Known): { name: Counted; count: number }[] {
  const { capabilities } = detailsOf(device);
  const newer = capabilities?.extension?.deviceIO;
  return Object.entries(COUNTED).flatMap(([name, older]) => {
    const inNewer = older.charAt(0).toLowerCase() + older.slice(1);
    const count = [newer?.[inNewer], capabilities?.[older]].find(
      (value) => typeof value === 'number' && value >= 0,
    );
    return count === undefined ? [] : [{ name: name as Counted, count: Number(count) }];
  });
}

import type { Device } from '@/domain/devices/Device';
import { capitalized } from '@/platform/capitalized';

/** "video_codec" is "Video codec" to people. */
const inWords = (name: string): string => capitalized(name.replaceAll('_', ' '));

/** What is being sent or played. Each model tells other things about it. */
export const streamFacts = ({ details }: Device): [string, string][] =>
  Object.entries(details?.streaming_info ?? {}).map(([name, value]) => [
    inWords(name),
    typeof value === 'object' ? JSON.stringify(value) : String(value),
  ]);

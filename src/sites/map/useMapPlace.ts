import { useMediaQuery } from '@/components/useMediaQuery';
import { isNativeApp } from '@/platform/platformDetector';

/** Beside the list where there is room. On phones only the app has a map: above the list, on demand. */
export function useMapPlace(): 'beside' | 'above' | undefined {
  const hasRoom = useMediaQuery('(min-width: 1024px)');
  if (hasRoom) return 'beside';
  return isNativeApp() ? 'above' : undefined;
}

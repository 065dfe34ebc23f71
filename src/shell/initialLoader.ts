import { nativeBridge } from '@/platform/nativeBridge';

/** The page and the phone show the product's sign from the start until the first screen stands. */
export function removeInitialLoader(): void {
  document.getElementById('initialLoader')?.remove();
  nativeBridge()?.splashScreen?.hide();
}

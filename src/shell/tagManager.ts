import { settings } from '@/platform/settings';

let isLoaded = false;

/** Loads the deployment's tag manager, at most once in the life of the page. */
export function loadTagManager(): void {
  const { TAG_MANAGER_URL: address, TAG_MANAGER_ID: id } = settings;
  if (isLoaded || !address) return;
  isLoaded = true;
  window.dataLayer ??= [];
  window.dataLayer.push({ 'gtm.start': Date.now(), event: 'gtm.js' });
  const script = document.createElement('script');
  script.async = true;
  script.src = `${address}?id=${encodeURIComponent(id)}`;
  document.head.prepend(script);
}

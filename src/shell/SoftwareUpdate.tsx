import { Suspense } from 'react';
import { lazyPart } from '@/kit/lazyPart';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

const ElectronUpdateBanner = lazyPart(
  async () => (await import('@/components/banners/ElectronUpdateBanner')).ElectronUpdateBanner,
);

/** The desktop shell has news at any time, whether somebody is signed in or not. */
export function SoftwareUpdate() {
  const hasNews = useLive(() => inject('softwareUpdate').getNews() !== undefined);
  return <Suspense>{hasNews && <ElectronUpdateBanner />}</Suspense>;
}

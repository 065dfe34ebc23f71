import type { ComponentType } from 'react';
import { ScreenPart } from '@/components/ScreenPart';
import { slot } from '@/platform/feature';
import './SiteDeviceNotes.css';

declare module '@/platform/feature' {
  interface Parts {
    /** A line above the devices of the open site. */
    siteDeviceNotes?: SiteDeviceNote[];
  }
}

interface SiteDeviceNote {
  isShown(): boolean;
  component: () => Promise<ComponentType>;
}

/** What other features have to say about all devices of the open site. */
export const SiteDeviceNotes = () =>
  slot('siteDeviceNotes')
    .filter(({ isShown }) => isShown())
    .map(({ component }, place) => (
      <ScreenPart
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
        key={place}
        load={component}
        fallback={<div className="tvx-device-note" />}
        isExtra
      />
    ));

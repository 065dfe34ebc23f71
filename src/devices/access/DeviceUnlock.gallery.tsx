/*
 * Shows the unlock card in the gallery, once with a link that can be asked for and once for a
 * device that is unlocked already.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { DeviceUnlock } from './DeviceUnlock';

export const entry: GalleryEntry = {
  name: 'Unlock by a link',
  use: 'For a device that is unlocked on a page of its maker. One that asks for a password: `UnlockBanner`.',
  examples: { 'Before and after the link is there': WithLink, 'Unlocked already': Unlocked },
};

/**
 * The const assertion keeps the icon as the literal 'lock'; as a plain string it would not fit the
 * icon names.
 */
const texts = {
  icon: 'lock',
  description: 'Back Door Bell lets you in on a page of its maker',
  buttonLabel: 'Ask for the link',
  copyButtonLabel: 'Copy the link',
} as const;

function WithLink() {
  // The callback replaces the request, so a click just fills this state and the card turns from
  // asking to copying.
  const [link, setLink] = useState('');
  return (
    <DeviceUnlock
      {...texts}
      deviceId={20_001}
      link={link}
      showLink
      clickCallback={() => setLink('https://maker.example/allow?device=20001')}
    />
  );
}

function Unlocked() {
  return <DeviceUnlock {...texts} deviceId={20_001} link="" authenticationStatus="AUTHENTICATED" />;
}

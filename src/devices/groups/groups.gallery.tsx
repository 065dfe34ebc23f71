/*
 * Shows two samples in the gallery: a call that counts the devices of each group, and a file field
 * that saves a person's picture and reads it back. Both use the real services through the
 * injector.
 */
import { useState } from 'react';
import { failureText } from '@/api/failure';
import { ElementPicture } from '@/components/elements/ElementPicture';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import { Calls, openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';

export const entry: GalleryEntry = {
  name: 'Services: device groups',
  use: 'Whose devices they are, in the partner editions.',
  examples: { 'In a partner edition': Groups, 'The picture of a person': Picture },
  isDrawnOnce: true,
};

const PERSON = '4';

function Groups() {
  return <Calls calls={{ 'Who has devices here': countDevices }} />;
}

async function countDevices(): Promise<string> {
  // Outside the partner editions both fetches return an empty object, so the edition is switched
  // for the call. `finally` puts it back even if a fetch fails.
  const edition = settings.APPLICATION_IDENTIFIER;
  const groups = inject('deviceGroupService');
  settings.APPLICATION_IDENTIFIER = 'saffron';
  try {
    await groups.fetchGroups();
    await groups.fetchAgentGroups();
  } finally {
    settings.APPLICATION_IDENTIFIER = edition;
  }
  // Gives one line such as "Ann: 1, Family: 5".
  return Object.values(groups.data.groups)
    .map((group) => `${group.name}: ${group.getDevices().length}`)
    .join(', ');
}

function Picture() {
  const [picture, setPicture] = useState<string>();
  const [problem, setProblem] = useState('');

  async function save(file: File) {
    const { saveContactPicture, getContactPicture } = inject('pictureService');
    try {
      // Saving asks for the id of the current site, so one is opened first.
      await openSampleSite();
      await saveContactPicture(URL.createObjectURL(file), PERSON);
      // Saving has kept the picture in local storage, so this reads the kept copy.
      setPicture(await getContactPicture(PERSON));
      setProblem('');
    } catch (error) {
      // The picture shown before stays when saving fails.
      setProblem(failureText(error));
    }
  }
  return (
    <div className="gallery-row">
      <ElementPicture name="Noor" picture={picture} />
      <input
        type="file"
        accept="image/*"
        aria-label="A picture of Noor"
        onChange={({ target }) => target.files?.[0] && void save(target.files[0])}
      />
      {problem}
    </div>
  );
}

/*
 * Lets the credential handlers be tried by hand, with a leaked password and a wrong one among the
 * examples.
 */
import { Calls } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { apiKeyHandler } from './apiKeyHandler';
import { passwordValidationHandler } from './passwordValidationHandler';
import { userCredentialsHandler } from './userCredentialsHandler';

export const entry: GalleryEntry = {
  name: 'Services: credentials',
  use: 'Passwords, and keys for programs.',
  examples: {
    'Of the account': () => (
      <Calls
        calls={{
          'A key, created and deleted': createKey,
          'A password that has leaked': () =>
            passwordValidationHandler.checkPasswordCompromised('password'),
          'A new password, with a wrong one': () =>
            userCredentialsHandler.setPassword('owner@sample.test', 'wrong', 'Harbour-4-Clinic'),
        }}
      />
    ),
  },
  isDrawnOnce: true,
};

/**
 * Deletes the key by the id that its creation returned, so that a completed run leaves none
 * behind. Only the first four characters of the key are shown.
 */
async function createKey(): Promise<string> {
  const { id, key } = await apiKeyHandler.createAPIKey('Gallery');
  await apiKeyHandler.deleteAPIKey(id);
  return `Key ${id} began with ${key.slice(0, 4)}`;
}

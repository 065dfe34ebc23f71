import { inject } from '@/platform/injector';
import { $localStorage } from '@/platform/localStorage';
import { nativeBridge, platformReady } from '@/platform/nativeBridge';
import { isIOS } from '@/platform/platformDetector';
import { settings } from '@/platform/settings';
import { groupPictureHandler } from '@/requests/account/userGroupHandler';
import { pictureFrame } from './pictureFrame';

declare module '@/platform/injector' {
  interface Services {
    pictureService: typeof pictureService;
  }
}

const QUALITY = 0.8;

const storageKey = (groupId: string) => `${settings.APPLICATION_IDENTIFIER}.${groupId}.picture`;
const keep = (groupId: string, picture: string) =>
  $localStorage.setObject(storageKey(groupId), { picture }, true);

const actingUserId = () =>
  inject('userService').getRequestId(inject('agentService').getCurrentAgentID());

/** In the phone app a path leads to a file; in a browser it is the address of a chosen one. */
async function addressOf(path: string): Promise<string> {
  await platformReady();
  const files = nativeBridge()?.fileSystem;
  return files ? URL.createObjectURL(await files.read(isIOS() ? `file://${path}` : path)) : path;
}

/** Made small enough to be sent. */
async function draw(path: string): Promise<string> {
  const address = await addressOf(path);
  try {
    const image = new Image();
    image.src = address;
    await image.decode();
    const canvas = document.createElement('canvas');
    const size = pictureFrame({ width: image.naturalWidth, height: image.naturalHeight });
    Object.assign(canvas, size);
    canvas.getContext('2d')?.drawImage(image, 0, 0, size.width, size.height);
    return canvas.toDataURL('image/jpeg', QUALITY);
  } finally {
    if (address !== path) URL.revokeObjectURL(address);
  }
}

async function read(path: string): Promise<string> {
  try {
    return await draw(path);
  } catch (error) {
    console.error('Fetch file ERROR: Cannot found requested file', error);
    throw error;
  }
}

/** The pictures of the people whom devices belong to, as addresses that hold the whole picture. */
export const pictureService = {
  async getContactPicture(groupId: string): Promise<string> {
    const kept = $localStorage.getObject<{ picture?: string }>(storageKey(groupId), {}, true);
    if (kept.picture) return kept.picture;
    const { data } = await groupPictureHandler.getPicture(actingUserId(), groupId);
    const picture = `data:image/jpeg;base64,${data}`;
    keep(groupId, picture);
    return picture;
  },

  /** The callback hears nothing of a file that can't be read. */
  getFileContentAsBase64: (path: string, callback: (picture: string) => void): Promise<void> =>
    read(path).then(callback, () => {}),

  async saveContactPicture(path: string, groupId: string): Promise<void> {
    const userId = actingUserId();
    const picture = await read(path);
    await groupPictureHandler.setPicture(userId, groupId, picture);
    keep(groupId, picture);
  },
};

/*
 * Answers with one fixed picture for any camera that passes the checks, which run from the
 * visitor's rights over the kind of device to whether it is heard and its keys fit.
 */
import { notFound, Refusal, unreachable } from '../core/refusal';
import type { AddRoutes } from '../core/routes';
import { refuseGuest } from '../sites/siteAccess';
import { PICTURE } from './cameraPicture';

const CAMERA = 50;

export const addRoutes: AddRoutes = ({ device, world: { records } }) => {
  device.get('/multimedia/camera/snapshot', (c) => {
    refuseGuest(c.var.site);
    const camera = c.var.device;
    if (camera.internal_type !== CAMERA) throw notFound('camera');
    if (!records.timeline.isHeard(camera)) throw unreachable();
    // One key with another status is enough to lock the camera; without any keys it counts as
    // open.
    const isLocked = camera.device_access_keys.some(
      ({ authentication_status: status }) =>
        status !== 'AUTHENTICATED' && status !== 'NO_AUTHENTICATION',
    );
    if (isLocked) throw new Refusal(409, 'WRONG_CREDENTIALS', 'The camera wants a password');
    // atob gives a string with one character per byte, so the character codes are the bytes of the
    // picture.
    const bytes = Uint8Array.from(atob(PICTURE), (letter) => letter.charCodeAt(0));
    return c.body(bytes, 200, { 'Content-Type': 'image/jpeg' });
  });
};

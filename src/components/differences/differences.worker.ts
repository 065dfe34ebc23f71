/*
 * Compares each pair of texts posted to it and posts the rows back, or undefined.
 */
import { differences } from './differences';

addEventListener('message', ({ data }: MessageEvent<[before: string, after: string]>) =>
  postMessage(differences(...data)),
);

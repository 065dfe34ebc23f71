/*
 * Runs arrange in a worker and answers on the port that came with the request, so replies can't be
 * mixed up.
 */
import { arrange } from './arrange';
import type { Shape } from './arrangement';

addEventListener('message', ({ data, ports }: MessageEvent<Shape>) =>
  ports[0]?.postMessage(arrange(data)),
);

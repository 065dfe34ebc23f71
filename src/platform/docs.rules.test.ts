/*
 * Holds the documentation against the code: paths named in backticks must exist, and the
 * operators' guide must mention each setting.
 */
import { expect, it } from 'vitest';
import { settings } from './settings';

/**
 * Without eager, the glob gives loaders that are not called here; the keys are enough.
 */
const files = Object.keys(
  import.meta.glob([
    '/src/**/*',
    '/sample-service/**/*',
    '/bench/**/*',
    '/tests/**/*',
    '/tools/**/*',
  ]),
);
const documents = import.meta.glob<string>(['/README.md', '/docs/*.md', '/sample-service/*.md'], {
  eager: true,
  query: '?raw',
  import: 'default',
});

it('every file that the documentation names is there', () => {
  // A directory counts as there when some file lies below it, since the glob lists files only.
  const isThere = (path: string) =>
    files.some((file) => file === `/${path}` || file.startsWith(`/${path}/`));
  const missing = Object.entries(documents).flatMap(([document, text]) =>
    [...text.matchAll(/`((?:src|sample-service|bench|tests|tools)\/[\w./-]+?)\/?`/g)]
      .map(([, path = '']) => path)
      .filter((path) => !isThere(path))
      .map((path) => `${document}: ${path}`),
  );
  expect(missing).toEqual([]);
});

it('the guide for operators knows every setting', () => {
  const guide = documents['/docs/deploy.md'] ?? '';
  const unknown = Object.keys(settings).filter((name) => !guide.includes(`\`${name}`));
  expect(unknown).toEqual([]);
});

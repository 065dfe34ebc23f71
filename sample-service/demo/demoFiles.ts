import { createSampleService } from '../service';

/** Stands for the page's own host, which no file can know. */
const HOST = 'https://demo.test';

/** What is the same on every visit, whatever people change: where the account lives, and the catalogues. */
const PATHS = [
  'portal-api/v1/user/qvxj',
  'portal-api/v1/user/demo@sample.test',
  'user-api/v1/assets/tcp-service',
  'user-api/v1/metadata/alert-option',
  'user-api/v1/metadata/error-code',
  'user-api/v1/metadata/internal-type',
  'user-api/v1/metadata/oid-sensor-type',
  'user-api/v1/metadata/sensor-function',
  'user-api/v1/metadata/user-type',
  'user-api/v1/metadata/user-type/most-used',
];

/** The files of `demo-fixtures/` by name. `npm run demo-fixtures` writes them. */
export async function demoFiles(): Promise<Map<string, string>> {
  const { fetch } = createSampleService({ isDemo: true });
  const files = await Promise.all(
    PATHS.map(async (path) => {
      const answer = await fetch(new Request(`${HOST}/${path}`));
      if (!answer.ok) throw new Error(`${path} is answered with ${answer.status}`);
      const text = `${JSON.stringify(await answer.json(), null, 2)}\n`;
      return [`GET_${path.replaceAll('/', '_')}.json`, text] as const;
    }),
  );
  return new Map(files);
}

import { keptQuestion } from '@/api/question';
import { inject } from '@/platform/injector';

/** It is read while the site opens; screens ask again only if that failed. */
export const latestSpeedTest = keptQuestion(
  'latestSpeedTest',
  (lifetime, _siteId: number) => inject('netToolsService').fetchLatestSpeedTest(lifetime),
  {
    isLasting: true,
    kept() {
      const { isTested, lastSpeedTest } = inject('netToolsService').data;
      if (isTested === undefined) return undefined;
      const { download, upload, timestamp, server } = lastSpeedTest;
      return {
        isTested,
        speeds: { download: download.value, upload: upload.value },
        time: timestamp.value,
        server: server.value,
      };
    },
  },
);

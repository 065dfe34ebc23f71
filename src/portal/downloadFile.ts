import { httpClient } from '@/api/sessionClient';
import { fetchScript } from '@/kit/fetchScript';
import { cleanFileName, downloadFileFromBlob, followDownload } from '@/platform/files';
import { isSelenium } from '@/platform/platformDetector';

/** A browser would show these instead of keeping them. */
const TEXT_FILES = ['txt', 'csv', 'log', 'json', 'xml', 'conf', 'cfg'];

/** Keeps the file at an address; a text comes in an archive. */
export async function downloadFile(address: string, fileName: string): Promise<void> {
  if (isSelenium()) {
    followDownload(`${address}?download=forced`, fileName);
    return;
  }
  const [, base = fileName, extension = ''] = /^(.*)\.(.*?)$/.exec(fileName) ?? [];
  if (!TEXT_FILES.includes(extension.toLowerCase())) {
    followDownload(address, fileName);
    return;
  }
  const { data } = await httpClient.get<string>(address, { answer: 'raw' });
  const { strToU8, zipSync } = await fetchScript(() => import('fflate'));
  const archive = zipSync({ [cleanFileName(fileName)]: strToU8(data) });
  await downloadFileFromBlob([archive as BlobPart], 'application/zip', `${base}.zip`);
}

/*
 * Replaces the click method of links, so that named downloads over http go through the page's own
 * fetch and are saved from a blob.
 */
import { logFailure } from '@/api/failure';
import { downloadFileFromBlob } from '@/platform/files';

/** Downloads ask the network by themselves, like windows. */
export function keepDownloads(): void {
  const { click } = HTMLAnchorElement.prototype;
  HTMLAnchorElement.prototype.click = function () {
    // Other addresses, such as blob: ones, keep the native click.
    if (this.download && this.href.startsWith('http')) {
      keep(this.href, this.download).catch((error) => logFailure('The file was not kept', error));
    } else click.call(this);
  };
}

async function keep(address: string, fileName: string): Promise<void> {
  const file = await (await fetch(address)).blob();
  await downloadFileFromBlob([file], file.type, fileName);
}

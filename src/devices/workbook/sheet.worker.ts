/*
 * Runs inside the worker: each job that arrives is answered by one message with either the result
 * or the failure as text, and an empty answer goes out first, once the script has loaded.
 */
import { readSheet, writeSheet } from './sheetFile';
import type { SheetAnswer, SheetJob } from './startSheetWorker';

const answer = (message: SheetAnswer) => postMessage(message);

async function run({ write, read }: SheetJob): Promise<SheetAnswer> {
  try {
    return { result: write ? await writeSheet(write) : await readSheet(read) };
  } catch (error) {
    return { failure: String(error) };
  }
}

addEventListener('message', ({ data }: MessageEvent<SheetJob>) => void run(data).then(answer));
// The script has come.
answer({});

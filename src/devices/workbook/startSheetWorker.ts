import { neededScript } from '@/components/neededScript';
import type { DeviceSheet, readSheet, writeSheet } from './sheetFile';

export type SheetJob = { write: DeviceSheet; read?: never } | { write?: never; read: ArrayBuffer };

export interface SheetAnswer {
  result?: Awaited<ReturnType<typeof writeSheet | typeof readSheet>>;
  failure?: string;
}

export interface SheetWorker {
  writeSheet: typeof writeSheet;
  readSheet: typeof readSheet;
  end(): void;
}

/**
 * Reads and writes spreadsheets away from the page's thread: thousands of rows take seconds. Undefined
 * when its script, which is large, can't be had; people have been told then.
 */
export async function startSheetWorker(): Promise<SheetWorker | undefined> {
  const worker = new Worker(new URL('./sheet.worker.ts', import.meta.url), { type: 'module' });
  const nextAnswer = () =>
    new Promise<SheetAnswer>((resolve, reject) => {
      worker.onmessage = ({ data }: MessageEvent<SheetAnswer>) => resolve(data);
      worker.onerror = reject;
    });

  async function run<Result>(job: SheetJob): Promise<Result> {
    worker.postMessage(job);
    const { result, failure } = await nextAnswer();
    if (failure) throw new Error(failure);
    return result as Result;
  }

  try {
    await neededScript(nextAnswer);
  } catch {
    return undefined;
  }
  return {
    writeSheet: (write) => run({ write }),
    readSheet: (read) => run({ read }),
    end: () => worker.terminate(),
  };
}

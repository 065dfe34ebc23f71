declare module '@/platform/injector' {
  interface Services {
    workerService: typeof workerService;
  }
}

/** Travels as its own text, so it sees nothing but its message and what every worker has. */
type Job<Input, Result> = (message: { data: Input }) => Result;

/** For work so heavy that the screens would stand still meanwhile. */
export const workerService = {
  /** Each run has a worker of its own. Where there can be none the job runs here. */
  run<Input, Result>(job: Job<Input, Result>, input: Input): Promise<Result> {
    if (typeof job !== 'function') {
      throw new Error('WebWorker: First parameter must be a function');
    }
    const script = `onmessage = (message) => postMessage((${job})(message));`;
    let release = () => {};
    try {
      const address = URL.createObjectURL(new Blob([script], { type: 'text/javascript' }));
      release = () => URL.revokeObjectURL(address);
      const worker = new Worker(address);
      release = () => {
        worker.terminate();
        URL.revokeObjectURL(address);
      };
      const result = new Promise<Result>((resolve, reject) => {
        worker.onmessage = ({ data }) => resolve(data);
        worker.onerror = reject;
      });
      worker.postMessage(input);
      return result.finally(release);
    } catch {
      release();
      return Promise.resolve(job({ data: input }));
    }
  },
};

/** A value that takes its time to change, as things on a network do. */
export class Settling<T> {
  private meanwhile?: { value: T; until: number };

  constructor(
    private settled: T,
    private readonly now: () => number,
  ) {}

  get current(): T {
    const { meanwhile } = this;
    return meanwhile && this.now() < meanwhile.until ? meanwhile.value : this.settled;
  }

  set current(value: T) {
    this.settled = value;
    this.meanwhile = undefined;
  }

  /** Milliseconds since it is what it was meant to be; a value that never changed always was. */
  get settledFor(): number {
    return this.meanwhile ? Math.max(0, this.now() - this.meanwhile.until) : Infinity;
  }

  /** Shows another value for some seconds before it becomes what it is meant to be. */
  become(value: T, meanwhile: T, seconds: number): void {
    this.settled = value;
    this.meanwhile = { value: meanwhile, until: this.now() + seconds * 1000 };
  }
}

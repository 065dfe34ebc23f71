/** Where scripts run: a world of its own, with an end to the time and the memory that it takes. */
export interface Sandbox {
  /** The first thing that is wrong with the grammar of the code; it doesn't run. */
  check(code: string): { message: string; line: number } | null;
  run(program: Program): Thrown | null;
}

export interface Program {
  /** Runs before the code. It finds the function `reach`, which leads to `answer`. */
  prelude: string;
  code: string;
  /** The function of the code that is called in the end. */
  call: string;
  /** An error thrown here is thrown in the code. */
  answer(request: string): string;
}

export interface Thrown {
  /** "TooLong" when it was stopped. */
  name: string;
  message: string;
  line: number | null;
}

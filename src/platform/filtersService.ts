import { asCompared } from './pastedText';

declare module '@/platform/injector' {
  interface Services {
    filtersService: typeof filtersService;
  }
}

type RecordTest = (record: object) => boolean;

/** Searches records by the fields that dotted paths lead to: "name", "enriched_vendor.name". */
export const filtersService = {
  /** Whether one of the fields holds the text, in any case. Without a text every record matches. */
  generateObjectMatchingFunction(searched: unknown, paths: readonly string[]): RecordTest {
    const text = asCompared(String(searched ?? ''));
    if (text === '') return () => true;
    const allSteps = paths.map((path) => path.split('.'));
    return (record) => allSteps.some((steps) => holds(record, steps, 0, text));
  },

  isObjectMatching: (record: object, searched: unknown, paths: readonly string[]): boolean =>
    filtersService.generateObjectMatchingFunction(searched, paths)(record),
};

/** A list matches when one of its elements does. */
function holds(value: unknown, steps: string[], done: number, text: string): boolean {
  if (!value) return false;
  if (Array.isArray(value)) return value.some((element) => holds(element, steps, done, text));
  const step = steps[done];
  if (step !== undefined) return holds(Reflect.get(Object(value), step), steps, done + 1, text);
  return typeof value !== 'object' && asCompared(String(value)).includes(text);
}

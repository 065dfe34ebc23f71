import { useState } from 'react';
import { isFailure } from '@/api/failure';
import { type TextKey, translate } from '@/platform/texts';

/** Stands in the words of the service where the name belongs. */
const MARK = '{driver.name}';

/** Why the service doesn't take a name; nothing, when it was something else that failed. */
export function nameRefusal(error: unknown, name: string): string | undefined {
  return isFailure(error, 409) ? (error.description ?? '').replaceAll(MARK, name) : undefined;
}

/** For the field of a name: a refusal stands there until another one is typed. */
export function useNameRefusal(name: string, title: TextKey) {
  const [refused, setRefused] = useState<{ name: string; reason: string }>();
  return {
    refusal: refused?.name === name ? `${translate(title)}. ${refused.reason}`.trim() : undefined,
    explains(error: unknown): boolean {
      const reason = nameRefusal(error, name);
      if (reason !== undefined) setRefused({ name, reason });
      return reason !== undefined;
    },
  };
}

import { useState } from 'react';
import { ApiFailure, isFailure } from '@/api/failure';
import type { TextKey } from '@/platform/texts';

/** The service refuses names in its own words, with a mark where the name belongs. */
const MARK = '{driver.name}';

/** For forms that name a script: a refused name is told as that, anything else as a failure. */
export function useNameRefusal(refused: TextKey, failed: TextKey) {
  const [isNameRefused, setNameRefused] = useState(false);

  async function tellName<Result>(name: string, send: Promise<Result>): Promise<Result> {
    try {
      return await send;
    } catch (error) {
      setNameRefused(isFailure(error, 409));
      if (!isFailure(error, 409)) throw error;
      const description = error.description?.replaceAll(MARK, name);
      throw new ApiFailure('PUT', 'custom-driver', 409, { error: { description } });
    }
  }

  return { failed: isNameRefused ? refused : failed, tellName };
}

import { inject } from '@/platform/injector';
import { tabStorage } from '@/platform/tabStorage';

/** Who has left the page to sign in at their company's identity provider. */
interface ExpectedReturn {
  /** Unknown where the pivot was not asked. */
  userId?: number | undefined;
  /** Addresses of their cell. */
  endpoints?: readonly string[];
}

/** Lasts as long as the tab, so it outlives the way to the identity provider and back. */
const EXPECTED = 'tarvex.expectedReturn';

export function expectReturn(userId?: number): void {
  const config = inject('configService');
  const endpoints = [config.getUrl(), config.getWssEndpoint()].filter(Boolean);
  tabStorage.set(EXPECTED, { userId, endpoints } satisfies ExpectedReturn);
}

/** Nothing, unless somebody has just come back from there. Good for one sign-in. */
export function takeExpectedReturn(): ExpectedReturn {
  const expected = tabStorage.get<ExpectedReturn>(EXPECTED) ?? {};
  forgetExpectedReturn();
  return expected;
}

/** Whoever is here in another way has given it up: the next link may be a stranger's. */
export const forgetExpectedReturn = () => tabStorage.remove(EXPECTED);

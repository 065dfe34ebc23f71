import { inject } from '@/platform/injector';
import { tabStorage } from '@/platform/tabStorage';

/** Who has left the page to sign in at their company's identity provider. */
interface ExpectedReturn {
  /** The typed address. */
  name?: string;
  /** Unknown where the pivot was not asked. */
  userId?: number | undefined;
  /** Addresses of their cell. */
  endpoints?: readonly string[];
  isGivenUp?: boolean;
}

/** Lasts as long as the tab, so it outlives the way to the identity provider and back. */
const EXPECTED = 'tarvex.expectedReturn';

export function expectReturn(name: string, userId?: number): void {
  const config = inject('configService');
  const endpoints = [config.getUrl(), config.getWssEndpoint()].filter(Boolean);
  tabStorage.set(EXPECTED, { name, userId, endpoints } satisfies ExpectedReturn);
}

/** Nothing, unless somebody has left this tab to sign in there. */
export const expectedReturn = (): ExpectedReturn => tabStorage.get<ExpectedReturn>(EXPECTED) ?? {};

/** Whoever is here in another way: the next link may be a stranger's. */
export function giveUpReturn(): void {
  const { name, userId } = expectedReturn();
  if (name) tabStorage.set(EXPECTED, { name, userId, isGivenUp: true } satisfies ExpectedReturn);
}

export const forgetExpectedReturn = () => tabStorage.remove(EXPECTED);

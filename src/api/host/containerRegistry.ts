import { createToken, TokenContainer } from './tokenContainer';

export const ContainerToken = {
  /** The session, for modules that are built and loaded separately. */
  TarvexHost: createToken('TarvexHost'),
  /** What the application keeps for its own request functions. */
  MobileApp: createToken('MobileApp'),
};

export const TarvexHostToken = { authDescriptor: createToken('authDescriptor') };

const containers = new Map<symbol, TokenContainer>();

/** The one registry of the page. */
export const ContainerRegistry = {
  get(
    key: symbol,
    options: { bootstrapFn?: (container: TokenContainer) => void } = {},
  ): TokenContainer {
    const known = containers.get(key);
    if (known) return known;
    const container = new TokenContainer();
    options.bootstrapFn?.(container);
    containers.set(key, container);
    return container;
  },
};

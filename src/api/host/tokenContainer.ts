/**
 * Makes tokens and keeps values under them. Tokens are symbols, so a value is found only with the
 * very token it was stored under, not with another of the same description. Methods that take a
 * token pass it through checked before they touch the map; get without a default and update throw
 * where nothing is stored.
 */
export type Token = symbol;

export function createToken(description: string): Token {
  return Symbol(description);
}

interface GetOptions {
  defaultValue?: unknown;
}

/** A map from token to value. Separately loaded modules call it, so it checks what it is given. */
export class TokenContainer {
  readonly #values = new Map<Token, unknown>();

  has(token: Token): boolean {
    return this.#values.has(checked(token));
  }

  get<Value>(token: Token, options?: GetOptions): Value {
    checked(token);
    if (options !== undefined && (typeof options !== 'object' || options === null)) {
      throw new TypeError('The options of a container must be an object');
    }
    // The presence of the token decides, not its value, so a stored undefined or null comes back
    // instead of the default.
    if (this.#values.has(token)) return this.#values.get(token) as Value;
    if (options?.defaultValue) return options.defaultValue as Value;
    throw notFound(token);
  }

  insert(token: Token, value: unknown): void {
    // Asking has first also rejects what is no symbol, before description is read from it.
    if (this.has(token)) throw new Error(`Value for token ${token.description} already found`);
    this.#values.set(token, value);
  }

  update(token: Token, value: unknown): void {
    if (!this.has(token)) throw notFound(token);
    this.#values.set(token, value);
  }

  upsert(token: Token, value: unknown): void {
    this.#values.set(checked(token), value);
  }

  delete(token: Token): void {
    this.#values.delete(checked(token));
  }

  clear(): void {
    this.#values.clear();
  }
}

function checked(token: Token): Token {
  if (typeof token !== 'symbol') throw new TypeError('A container is asked with a token');
  return token;
}

function notFound(token: Token): Error {
  return new Error(`Value for token ${token.description} not found`);
}

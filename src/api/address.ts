export type QueryValue = string | number | boolean | null | undefined;
export type Parameters = Record<string, QueryValue | readonly QueryValue[]>;

/** An id is missing or would lead to another resource: the request must not be sent. */
export class AddressError extends Error {
  override readonly name = 'AddressError';
}

/**
 * The one way to build an address. `:name` in the template is a required segment, `:name?` one that
 * is left out when it has no value, `:name*` a path of its own whose slashes stay. Parameters that
 * the template does not name go to the query, sorted by name.
 */
export function buildAddress(template: string, parameters: Parameters = {}): string {
  const rest = { ...parameters };
  const path = template
    .split('/')
    .flatMap((part) => {
      const [, name, kind] = /^:(\w+)([?*]?)$/.exec(part) ?? [];
      if (!name) return [part];
      const value = rest[name];
      delete rest[name];
      // An id that could not be read: left out, it would make the request one for the whole list.
      if (Number.isNaN(value)) throw new AddressError(`"${name}" is no number`);
      if (kind === '?' && isMissing(value)) return [];
      return kind === '*'
        ? String(value ?? '')
            .split('/')
            .map((segment) => encode(segment, name))
        : [encode(value, name)];
    })
    .join('/')
    .replace(/\/+$/, '');
  const query = queryText(rest);
  return query ? `${path}?${query}` : path;
}

function encode(value: unknown, name: string): string {
  if (isMissing(value)) throw new AddressError(`"${name}" is missing`);
  // A browser resolves dots before it sends: the request would reach the parent resource.
  if (value === '.' || value === '..') throw new AddressError(`"${name}" must not be "${value}"`);
  return encodeURIComponent(String(value));
}

function isMissing(value: unknown): boolean {
  return value === undefined || value === null || value === '';
}

export function queryText(parameters: Parameters): string {
  const query = new URLSearchParams();
  for (const name of Object.keys(parameters).sort()) {
    for (const value of [parameters[name]].flat()) {
      if (value !== undefined && value !== null) query.append(name, String(value));
    }
  }
  return query.toString();
}

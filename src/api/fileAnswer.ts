/** A file that the service made, as it came. */
export interface FileAnswer {
  data: ArrayBuffer;
  /** The answer's headers by their names in lower case. */
  headers: Record<string, string>;
}

export function fileOf(data: ArrayBuffer, headers: Headers): FileAnswer {
  return { data, headers: Object.fromEntries(headers) };
}

/** A file that the service made, as it came. */
export interface FileAnswer {
  data: ArrayBuffer;
  /** By lower-case name. */
  headers: Record<string, string>;
}

export function fileOf(data: ArrayBuffer, headers: Headers): FileAnswer {
  return { data, headers: Object.fromEntries(headers) };
}

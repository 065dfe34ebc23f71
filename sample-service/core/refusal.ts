/** Thrown anywhere in a route: the service answers with this status and error body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly description = code,
  ) {
    super(description);
  }

  toResponse(): Response {
    const { code, description } = this;
    return Response.json({ error: { code, description } }, { status: this.status });
  }
}

/** What the service does not know would be lost without a word, so it names it. */
export function refuseOtherFields(body: object, known: readonly string[]): void {
  const other = Object.keys(body).find((name) => !known.includes(name));
  if (other) throw new Refusal(400, 'UNKNOWN_FIELD', `There is no field ${other} here`);
}

export const unreachable = () =>
  new Refusal(504, 'AGENT_UNREACHABLE', 'The collector does not answer');

export const notFound = (what: string) => new Refusal(404, 'NOT_FOUND', `There is no such ${what}`);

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

export const notFound = (what: string) => new Refusal(404, 'NOT_FOUND', `There is no such ${what}`);

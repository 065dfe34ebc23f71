/** One thing that devices can take over from a file. */
export interface Offer {
  id: string;
  label: string;
  /** What the file says; without it there is nothing to take over. */
  value: string | undefined;
  /** The change in the form that the service takes. */
  input: Readonly<Record<string, unknown>>;
  /** Why the selected devices can't take it. */
  problem?: string | false | undefined;
  /** Each device has its own: nobody gives hundreds the same name by mistake. */
  isOwn?: boolean;
  /** There is nothing to tick. */
  isOnlyShown?: boolean;
}

export const isPossible = ({ value, problem, isOnlyShown }: Offer): boolean =>
  Boolean(value) && !problem && !isOnlyShown;

/** What is ticked at first. */
export const isProposed = (offer: Offer): boolean => isPossible(offer) && !offer.isOwn;

/** One change of all that was ticked. */
export function joinInputs(offers: readonly Offer[]): Record<string, unknown> {
  const joined: Record<string, unknown> = {};
  for (const { input } of offers) {
    for (const [name, value] of Object.entries(input)) {
      const known = joined[name];
      if (Array.isArray(known) && Array.isArray(value)) joined[name] = [...known, ...value];
      else if (name === 'details') joined[name] = { ...Object(known), ...Object(value) };
      else joined[name] = value;
    }
  }
  return joined;
}

/** Stands for a secret that the service keeps: a stored one is never shown again. */
export const SECRET_MASK = '••••••••';

/** What an update says about a secret: nothing, as long as its mask was left alone. */
export const changedSecret = (typed: string): string | undefined =>
  typed === SECRET_MASK ? undefined : typed;

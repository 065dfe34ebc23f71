const FORGOTTEN_AFTER = 3000;
const QUICK_REPEATS = 5;

interface Allowance {
  count: number;
  timer: ReturnType<typeof setTimeout>;
}

/** How often the requests to an address may still be repeated; forgotten when it has been quiet. */
const allowances = new Map<string, Allowance>();

function setAllowance(address: string, count: number): void {
  clearTimeout(allowances.get(address)?.timer);
  const timer = setTimeout(() => allowances.delete(address), FORGOTTEN_AFTER);
  allowances.set(address, { count, timer });
}

/** After a failure that came at once, as when a phone changes its network. */
export function takeQuickRepeat(address: string): boolean {
  const left = allowances.get(address)?.count ?? QUICK_REPEATS + 1;
  if (left <= 1) return false;
  setAllowance(address, left - 1);
  return true;
}

/** A fresh address allows one renewal, so a service that refuses every token is not asked for ever. */
export function mayRenew(address: string): boolean {
  if (!allowances.has(address)) setAllowance(address, 1);
  return (allowances.get(address)?.count ?? 0) > 0;
}

export function takeRenewal(address: string): void {
  setAllowance(address, (allowances.get(address)?.count ?? 1) - 1);
}

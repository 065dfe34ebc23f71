// What browsers lack that are otherwise new enough: one missing function would keep everybody out.

AbortSignal.any ??= (signals) => {
  const [only] = signals;
  // A request that ended well would leave a listener on its session for good.
  if (only && signals.length === 1) return only;
  const combined = new AbortController();
  const { signal } = combined;
  for (const source of signals) {
    const end = () => combined.abort(source.reason);
    if (source.aborted) end();
    // A session outlives its requests, and must not hold on to them.
    else source.addEventListener('abort', end, { signal });
  }
  return signal;
};

URL.canParse ??= (address, base) => {
  try {
    return Boolean(new URL(address, base));
  } catch {
    return false;
  }
};

export {};

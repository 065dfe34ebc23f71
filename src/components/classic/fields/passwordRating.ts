const KINDS = [/[a-z]/, /[A-Z]/, /\d/, /[^a-zA-Z\d]/];

/** Length counts most; a word that others can guess makes any password weak. */
export function passwordStrength(
  password: string,
  weak: readonly string[] = [],
): 'WEAK' | 'FAIR' | 'STRONG' {
  const text = password.toLowerCase();
  const isGuessable = weak.some((word) => word && text.includes(word.toLowerCase()));
  if (password.length < 8 || isGuessable) return 'WEAK';
  const kinds = KINDS.filter((kind) => kind.test(password)).length;
  return password.length + 2 * kinds >= 18 ? 'STRONG' : 'FAIR';
}

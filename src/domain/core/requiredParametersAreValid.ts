/**
 * For actions whose request the service would refuse: false, with a word in the console. Only
 * names that the record has, even without a value, are looked at.
 */
export function requiredParametersAreValid(
  required: readonly string[],
  operation: string,
  parameters: Readonly<Record<string, unknown>>,
): boolean {
  const names = Object.keys(parameters);
  if (names.length === 0) return false;
  const missing = names.filter((name) => !parameters[name]);
  if (!missing.some((name) => required.includes(name))) return true;
  console.error(
    `Error - All the parameters for function ${operation} are required - ${missing.join(', ')} not defined`,
  );
  return false;
}

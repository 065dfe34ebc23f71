/** For actions whose request the service would refuse: false, with a word in the console. */
export function requiredParametersAreValid(
  required: readonly string[],
  operation: string,
  parameters: Readonly<Record<string, unknown>>,
): boolean {
  if (Object.keys(parameters).length === 0) return false;
  const names = new Set([...Object.keys(parameters), ...required]);
  const missing = [...names].filter((name) => !parameters[name]);
  if (!missing.some((name) => required.includes(name))) return true;
  console.error(
    `Error - All the parameters for function ${operation} are required - ${missing.join(', ')} not defined`,
  );
  return false;
}

/** Parameters stand behind the route: "#/sites?alias=7". */
export function addressParameter(name: string): string | undefined {
  return new URLSearchParams(location.hash.split('?')[1]).get(name) ?? undefined;
}

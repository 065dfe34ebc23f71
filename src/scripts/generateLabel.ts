/** "warn_above (Warn above)": how the code calls something, and how people do. */
export function generateLabel(
  item: { name: string; label?: string | null | undefined } | undefined,
): string | undefined {
  return item?.label ? `${item.name} (${item.label})` : item?.name;
}

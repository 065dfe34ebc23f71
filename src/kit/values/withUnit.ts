/** As texts write a figure: "80%", "26 °C", "5 ms". What a sensor has read goes through `unitParser`. */
export function withUnit(figure: string, unit: string | null | undefined): string {
  if (!unit) return figure;
  if (unit === '%') return `${figure}%`;
  return `${figure} ${unit === 'C' || unit === 'F' ? `°${unit}` : unit}`;
}

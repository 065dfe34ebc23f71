import { type ColorName, mapColors } from '../colors';

/** The colours of a canvas, which knows no custom properties: the ones that hold where it stands. */
export function plotColors(element: Element) {
  const style = getComputedStyle(element);
  const role = (name: string, opacity = 1) =>
    `rgba(${style.getPropertyValue(`--${name}`) || '0, 0, 0'}, ${opacity})`;
  return {
    role,
    ink: (name: ColorName, opacity?: number) => role(mapColors(name), opacity),
    font: `12px ${style.fontFamily}`,
  };
}

export type PlotColors = ReturnType<typeof plotColors>;

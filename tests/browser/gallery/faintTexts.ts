/** Runs in the page: every visible text with less contrast to its ground than 4.5 to 1. */
export function faintTexts(): string[] {
  type Color = [red: number, green: number, blue: number, alpha: number];
  // Takes the numbers in their order: "rgba(0, 0, 0, 0.5)" gives [0, 0, 0, 0.5], and "rgb(255, 0,
  // 0)", which has no fourth, gets an alpha of 1.
  const parse = (color: string): Color => {
    const [red = 0, green = 0, blue = 0, alpha = 1] = (color.match(/[\d.]+/g) ?? []).map(Number);
    return [red, green, blue, alpha];
  };
  // Black with an alpha of 0.5 over white gives 127.5 in each channel. The result is opaque and
  // can serve as the ground for the next layer.
  const mix = (top: Color, below: Color): Color => {
    const channel = (at: 0 | 1 | 2) => top[at] * top[3] + below[at] * (1 - top[3]);
    return [channel(0), channel(1), channel(2), 1];
  };
  // Relative luminance as WCAG defines it, from 0 for black to 1 for white.
  const luminance = (color: Color) => {
    const [red = 0, green = 0, blue = 0] = color
      .slice(0, 3)
      .map((value) => value / 255)
      .map((value) => (value <= 0.03928 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4));
    return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
  };
  const contrast = (element: Element) => {
    const around: Element[] = [];
    // The outermost element ends up first, so that the grounds are laid from the root inwards,
    // beginning on white.
    for (let one: Element | null = element; one; one = one.parentElement) around.unshift(one);
    const styles = around.map((one) => getComputedStyle(one));
    const ground = styles.reduce<Color>(
      (below, { backgroundColor }) => mix(parse(backgroundColor), below),
      [255, 255, 255, 1],
    );
    const [red, green, blue, alpha] = parse(getComputedStyle(element).color);
    // Opacity multiplies along the ancestors: an alpha of 0.8 within a parent of 0.5 counts as
    // 0.4.
    const opacity = styles.reduce((product, style) => product * Number(style.opacity), alpha);
    // Sorted, so that light on dark and dark on light give the same ratio; black on white gives
    // 1.05 / 0.05 = 21.
    const [dark = 0, light = 0] = [ground, mix([red, green, blue, opacity], ground)]
      .map(luminance)
      .sort((a, b) => a - b);
    return (light + 0.05) / (dark + 0.05);
  };

  const faint: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { parentElement: element, textContent } = texts.currentNode;
    if (!element || !textContent?.trim() || element.closest('option, script, style')) continue;
    const isShown = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    if (isShown && contrast(element) < 4.5) {
      faint.push(`${textContent} (${contrast(element).toFixed(1)}, ${element.className})`);
    }
  }
  return faint;
}

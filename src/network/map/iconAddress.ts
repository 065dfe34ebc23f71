/** A canvas takes a picture at its own size: sharp where people have zoomed in, and smooth elsewhere. */
const SIDE = 64;

const known = new Map<string, string>();

/** An icon of the page as the address of a picture: a canvas can't point at the page's own. */
export function getIconLink(icon: string, color: string): string {
  const id = `${icon} ${color}`;
  const address =
    known.get(id) ??
    `data:image/svg+xml,${encodeURIComponent(iconPicture(icon, color, { width: SIDE, height: SIDE }))}`;
  known.set(id, address);
  return address;
}

/** An icon of the page as a picture of its own; its name may begin with "icon-". */
export function iconPicture(icon: string, color: string, place: Record<string, number>): string {
  const symbol = document.getElementById(`icon-${icon.replace(/^icon-/, '')}`);
  const kept = ['viewBox', 'fill', 'stroke', 'stroke-linecap', 'stroke-linejoin'].map((name) => [
    name,
    symbol?.getAttribute(name) ?? '',
  ]);
  const attributes = [...kept, ...Object.entries(place)]
    .map(([name, value]) => `${name}="${value}"`)
    .join(' ');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${attributes} stroke-width="1.75">${symbol?.innerHTML ?? ''}</svg>`;
  return svg.replaceAll('currentColor', color);
}

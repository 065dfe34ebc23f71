/** A canvas takes a picture at its own size: sharp where people have zoomed in, and smooth elsewhere. */
const SIDE = 64;

const known = new Map<string, string>();

/** An icon of the page as the address of a picture: canvases and files can't point at the page's own. */
export function getIconLink(icon: string, color: string): string {
  const name = icon.replace(/^icon-/, '');
  const id = `${name} ${color}`;
  const address = known.get(id) ?? drawIcon(name, color);
  known.set(id, address);
  return address;
}

function drawIcon(name: string, color: string): string {
  const symbol = document.querySelector(`#icon-${CSS.escape(name)}`);
  const attributes = ['viewBox', 'fill', 'stroke', 'stroke-linecap', 'stroke-linejoin']
    .map((attribute) => `${attribute}="${symbol?.getAttribute(attribute) ?? ''}"`)
    .join(' ');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" ${attributes} stroke-width="1.75">${symbol?.innerHTML ?? ''}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg.replaceAll('currentColor', color))}`;
}

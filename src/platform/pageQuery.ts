/** What stood ahead of the route when the page was opened; it moves behind it at once. */
export const pageQuery = new URLSearchParams(location.search);

/** What stood ahead of the route when the page was opened, before it moved behind it. */
export const pageQuery = new URLSearchParams();

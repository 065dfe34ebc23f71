/** An order as it stands in an address: what a list is sorted by, after a "-" when the highest comes first. */
export const writeOrder = (property: string, isDescending: boolean): string =>
  `${isDescending ? '-' : ''}${property}`;

export const readOrder = (order: string) => ({
  property: order.replace(/^-/, ''),
  isDescending: order.startsWith('-'),
});

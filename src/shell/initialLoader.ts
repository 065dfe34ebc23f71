/** The page shows the product's sign from the first paint until the first screen stands. */
export function removeInitialLoader(): void {
  document.getElementById('initialLoader')?.remove();
}

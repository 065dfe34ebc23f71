/** Where there is no room for it nothing else is given up for it, unlike for what a session needs. */
export function storeValue(name: string, text: string): void {
  try {
    localStorage.setItem(name, text);
  } catch (error) {
    console.error(error);
  }
}

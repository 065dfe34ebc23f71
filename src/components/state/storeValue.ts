/** When the storage is full this value is not kept. What a session needs would push others out instead. */
export function storeValue(name: string, text: string): void {
  try {
    localStorage.setItem(name, text);
  } catch (error) {
    console.error(error);
  }
}

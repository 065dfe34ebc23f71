/** A storage that is gone with the page. */
export class PassingStorage implements Storage {
  private readonly entries = new Map<string, string>();

  get length(): number {
    return this.entries.size;
  }
  key(index: number): string | null {
    // Names count in the order they were first set; an index out of range gives null, as the
    // Storage interface asks.
    return [...this.entries.keys()][index] ?? null;
  }
  getItem(name: string): string | null {
    // Only a missing name becomes null: an empty text is returned as it is.
    return this.entries.get(name) ?? null;
  }
  setItem(name: string, text: string): void {
    this.entries.set(name, text);
  }
  removeItem(name: string): void {
    this.entries.delete(name);
  }
  clear(): void {
    this.entries.clear();
  }
}

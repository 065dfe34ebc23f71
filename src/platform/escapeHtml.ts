const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#039;',
};

/** For names that go into a text with markup. What is not a text comes back unchanged. */
export function escapeHtml<Value>(value: Value): Value | string {
  return typeof value === 'string'
    ? value.replace(/[&<>"']/g, (character) => entities[character] ?? character)
    : value;
}

/** What a device answered to its commands, without the empty lines and lone full stops in between. */
export const refusedText = (commands: readonly string[]): string =>
  commands
    .join('\n')
    .replace(/^[\r\n.]+/, '')
    .replaceAll('\r', '')
    .replaceAll('\n\n', '\n');

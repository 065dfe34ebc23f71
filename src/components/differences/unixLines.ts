/** Some devices end their lines in two signs, and differ in nothing else. */
export const unixLines = (text: string): string => text.replaceAll('\r', '');

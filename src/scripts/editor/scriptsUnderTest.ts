/** Who leaves the editor now never sees how the test ended. */
export const scriptsUnderTest = new Set<number>();

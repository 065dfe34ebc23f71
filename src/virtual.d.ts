declare module 'virtual:icon-sprite' {
  /** Address of the sprite, relative to the page. */
  export const spriteAddress: string;
}

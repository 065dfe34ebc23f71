/** A name where it stands first or alone; its other letters stay: "virtualBox" becomes "VirtualBox". */
export const capitalized = (name: string): string => name.charAt(0).toUpperCase() + name.slice(1);

/** Puts a script from elsewhere into the page. Its host must be in the page's content policy. */
export function loadScript(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.async = true;
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`The script ${script.src} did not load`));
    document.head.append(script);
  });
}

import type { Plugin, Rolldown } from 'vite';

/**
 * Writes `files.json`: all that the application may ask for later. Whatever shall go on without a network
 * fetches it ahead. Styles stand in the order in which screens bring them, since the later one wins.
 */
export function fileList(): Plugin {
  return {
    name: 'file-list',
    apply: 'build',
    enforce: 'post',
    generateBundle(_options, bundle) {
      const files = Object.values(bundle);
      const scripts = files.filter((file) => file.type === 'chunk').map((file) => file.fileName);
      const styles = stylesInOrder(bundle);
      const others = files
        .filter(
          (file) => file.type === 'asset' && /^assets\/.*(?<!\.css|\.woff2)$/.test(file.fileName),
        )
        .map((file) => file.fileName);
      const source = JSON.stringify({ scripts, styles, others });
      this.emitFile({ type: 'asset', fileName: 'files.json', source });
    },
  };
}

function stylesInOrder(bundle: Rolldown.OutputBundle): string[] {
  const styles = new Set<string>();
  const seen = new Set<string>();
  let wave = Object.values(bundle).flatMap((file) =>
    file.type === 'chunk' && file.isEntry ? file.fileName : [],
  );
  while (wave.length > 0) {
    const next: string[] = [];
    const visit = (fileName: string) => {
      const chunk = bundle[fileName];
      if (chunk?.type !== 'chunk' || seen.has(fileName)) return;
      seen.add(fileName);
      chunk.imports.forEach(visit);
      for (const style of chunk.viteMetadata?.importedCss ?? []) styles.add(style);
      next.push(...chunk.dynamicImports);
    };
    wave.forEach(visit);
    wave = next;
  }
  return [...styles];
}

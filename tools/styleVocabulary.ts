/*
 * Makes a stylesheet that has no file on disk: importing the virtual id runs the kit's colour and
 * spacing modules, and their values are written out as CSS rules.
 */
import { resolve } from 'node:path';
import { type Plugin, runnerImport } from 'vite';

const moduleId = 'virtual:style-vocabulary.css';

type Colors = typeof import('../src/kit/colors');
type SpacingRules = typeof import('../src/kit/spacing');

/** The classes that follow a rule: one for each spacing attribute and step, and for each colour. */
export function styleVocabulary(): Plugin {
  return {
    name: 'style-vocabulary',
    // The leading null character marks the id as a plugin's own, so that others don't look for a
    // file; `load` answers only to this marked form.
    resolveId: (id) => (id === moduleId ? `\0${moduleId}` : undefined),
    async load(id) {
      if (id !== `\0${moduleId}`) return undefined;
      const colors = await runnerImport<Colors>(resolve('src/kit/colors.ts'));
      const spacing = await runnerImport<SpacingRules>(resolve('src/kit/spacing.ts'));
      return [...spacingRules(spacing.module), ...colorRules(colors.module)].join('\n');
    },
  };
}

function spacingRules(rules: SpacingRules) {
  const { spacingAttributes, spacingClass, spacingProperties, spacingSteps, spacingWords } = rules;
  // A step of 2 becomes `calc(2 * var(--tvx-space-unit))`; a word becomes its own variable, except
  // `none`, which is a plain 0.
  const lengths = [
    ...spacingSteps.map((step) => ({
      spacing: step,
      length: `calc(${step} * var(--tvx-space-unit))`,
    })),
    ...Object.keys(spacingWords).map((token) => ({
      spacing: token,
      length: token === 'none' ? '0' : `var(--tvx-space-${token})`,
    })),
  ];
  return spacingAttributes.flatMap((attribute) =>
    lengths.map(({ spacing, length }) => {
      const lines = spacingProperties[attribute].map((property) => `${property}:${length}`);
      // `:root` makes the rule outweigh one with a single class, whichever comes later.
      return `:root .${spacingClass(attribute, spacing)}{${lines.join(';')}}`;
    }),
  );
}

function colorRules({ colorNames, fillColor, inkColor }: Colors) {
  return colorNames.flatMap((name) => [
    `.tvx-icon.${name}{color:${inkColor(name)}}`,
    `.border-color-${name}{border-color:${fillColor(name)}}`,
    `.background-color-${name}{background-color:${fillColor(name)}}`,
  ]);
}

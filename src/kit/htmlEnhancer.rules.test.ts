import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { htmlEnhancer } from './htmlEnhancer';
import { layoutClasses } from './layoutAttributes';

const onClick = () => {};

it.each([
  ['a token', { p: 'sm' }, { className: 'own tvx-p-small' }],
  ['steps of the base unit', { gap: 0.5, mt: 3 }, { className: 'own tvx-gap-0_5 tvx-mt-3' }],
  [
    'two classes of one value',
    { center: 'vertically' },
    { className: 'own tvx-display-flex tvx-align-items-center' },
  ],
  [
    'both styles of a text',
    { fontStyle: 'bold italic' },
    { className: 'own tvx-font-bold tvx-font-italic' },
  ],
  ['a flag', { ellipsis: true, isLink: false }, { className: 'own tvx-text-ellipsis' }],
  ['unknown values', { justifyContent: 'spaceBetween', p: 'xss', m: 99 }, { className: 'own' }],
  ['nothing', { p: undefined, m: null }, { className: 'own', m: null }],
  ['words of the kit', { variant: 'positive', iconName: 'tick' }, { className: 'own' }],
  ['everything else', { onClick, id: 'x' }, { className: 'own', onClick, id: 'x' }],
])('turns %s into classes or leaves it', (_, props, expected) => {
  expect(htmlEnhancer({ className: 'own', ...(props as object) })).toEqual(expected);
});

it('has a style rule behind every layout class', () => {
  const rules = readFileSync('src/kit/layout.css', 'utf8');
  const classes = Object.values(layoutClasses).flatMap((values) => Object.values(values));
  const missing = classes
    .flatMap((names) => names.split(' '))
    .filter((name) => !rules.includes(`.${name} {`));
  expect(missing).toEqual([]);
});

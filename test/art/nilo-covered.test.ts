/** Nilo's hips are covered in all that he does, whatever he wears, and nothing lies on what covers them. */
import { expect, test, vi } from 'vitest';
import '../../workshop/symbols-alone.ts';
import * as art from '../../src/art/index.ts';
import { ClipSymbol } from '../../src/library/notation.ts';
import { Clip, runFirstScripts } from '../../src/platform/display/clip.ts';
import type { SceneNode } from '../../src/platform/display/node.ts';
import { freshState, type State, state } from '../../src/state/index.ts';
import { loadPictures } from '../../workshop/headless.ts';

await loadPictures();
// Scripts speak to others who are not on the stage here.
vi.spyOn(console, 'warn').mockImplementation(() => {});

const partsShownBy = ({ timeline }: ClipSymbol<string>) =>
  timeline.parts.flatMap(({ moments }) => moments.map(({ shows }) => shows));

/** Every clip that shows his trunk, however deep it lies in whatever symbol, and where it was found. */
const figures = new Map<ClipSymbol<string>, string>();
const seen = new Set<unknown>();
function search(symbol: unknown, holder: string) {
  if (!(symbol instanceof ClipSymbol) || seen.has(symbol)) return;
  seen.add(symbol);
  const shown = new Set(partsShownBy(symbol));
  if (shown.has(art.nilo_sit_bady)) figures.set(symbol, holder);
  for (const part of shown) search(part, holder);
}
for (const [name, symbol] of Object.entries(art)) search(symbol, name);

/** From the waist down to between his legs, in the units of his trunk. */
const hips = [40, 46, 52, 58, 64, 70].flatMap((y) =>
  [-1, -0.5, 0, 0.5, 1].map((across) => [across * (y < 56 ? 38 : 84 - y), y] as const),
);

/** Those of them on which one of these `nodes` lies. */
const lieUnder = (nodes: readonly SceneNode[], trunk: SceneNode) =>
  hips.filter((point) => {
    const onStage = trunk.toStage(...point);
    return nodes.some((node) => node.isHit(...(node.parent?.fromStage(...onStage) ?? onStage)));
  });

const washed = { isUndressed: true, isInTowel: true };
const changed = { ...washed, isNappy: true, nappyType: 'n1' } as const;

test.each<[string, Partial<State>]>([
  ['his first clothes', {}],
  ['his first nappy', { isUndressed: true }],
  ['the towel', washed],
  ['the towel, while a nappy is carried', { ...washed, nappyType: 'n2' }],
  ['the dotted nappy', changed],
  ['the striped nappy', { ...changed, nappyType: 'n2' }],
  ['the flowered nappy', { ...changed, nappyType: 'n3' }],
  ['his outfit', { ...changed, isDress: true, isCap: true, isMittons: true, isSocks: true }],
])('in %s, his hips are covered on every frame of every pose', (_, clothes) => {
  Object.assign(state, freshState(), clothes);
  expect(figures.size).toBeGreaterThan(15);
  const bare = [...figures].flatMap(([symbol, holder]) => {
    const figure = symbol.make();
    return Array.from({ length: figure.frames }, (_, frame) => {
      figure.stopAt(frame);
      for (const part of figure.children) part.advance();
      const trunk = figure.children.findIndex(({ name }) => name === 'trunk');
      const covers = figure.children.slice(trunk).filter(({ name }) => /^(nappy|body)$/.test(name));
      const isCovered = lieUnder(covers, figure.children[trunk]).length === hips.length;
      return isCovered ? [] : `${holder}, frame ${frame}`;
    }).flat();
  });
  expect(bare).toEqual([]);
});

test.each([
  ['on the mat', art.nilo_sitstep3],
  ['in the close-up', art.nilo_sitstepzoom],
])('%s no effect lies on his towel', (_, states) => {
  Object.assign(state, freshState(), washed);
  const nilo = states.make();
  runFirstScripts(nilo);
  const trunk = nilo.find('nilo.acting.pose.trunk') as SceneNode;
  const effects = nilo.children.filter(({ name }) => !/^(nilo|bpatch|.*fold)$/.test(name));

  /** On any of its frames, or of those of a clip within it. */
  const everLiesThere = (effect: SceneNode, inner = effect): boolean =>
    inner instanceof Clip &&
    Array.from({ length: inner.frames }).some((_, frame) => {
      inner.stopAt(frame);
      Object.assign(effect, { visible: true, alpha: 1 });
      const within = inner.children.some((child) => everLiesThere(effect, child));
      return within || lieUnder([effect], trunk).length > 0;
    });
  expect(effects.length).toBeGreaterThan(3);
  expect(effects.filter((effect) => everLiesThere(effect)).map(({ name }) => name)).toEqual([]);
});

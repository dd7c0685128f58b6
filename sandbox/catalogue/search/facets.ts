/*
 * Splits the boats into matches and facet options. Each boat is tested against the common filters
 * first and then against every facet's own list, and the number of facets that it fails decides
 * where it is shown. The collected values are sorted and labelled at the end.
 */
import { CLASSES } from '../classes.ts';
import { HULL_MATERIALS, HULL_SHAPES } from '../hulls.ts';
import type { Boat } from '../types.ts';
import type { Filters, Test } from './filters.ts';

/**
 * Numbers inside names compare by value, so model "9" comes before "10".
 */
const collator = new Intl.Collator('en', { numeric: true });

/**
 * An empty list of tests lets every boat through, so an unused facet can't fail.
 */
const passes = (boat: Boat, tests: Test[]) => tests.every((test) => test(boat));

/** One pass finds both the matches and what each facet would show without its own filter. */
export function filterWithFacets(boats: readonly Boat[], filters: Filters) {
  const { common, ...own } = filters;
  const facets = Object.entries(own) as [keyof typeof own, Test[]][];
  const shown = {
    boatClass: new Set<string>(),
    makeModel: new Map<string, Set<string>>(),
    hullMaterial: new Set<string>(),
    hullShape: new Set<string>(),
  };
  const show: Record<keyof typeof own, (boat: Boat) => unknown> = {
    boatClass: (boat) => shown.boatClass.add(boat.boatClass),
    makeModel: ({ make, model }) => {
      const models = shown.makeModel.get(make) ?? new Set();
      shown.makeModel.set(make, models.add(model));
    },
    hullMaterial: (boat) => shown.hullMaterial.add(boat.hull.material),
    hullShape: (boat) => shown.hullShape.add(boat.hull.shape),
  };

  const matches = boats.filter((boat) => {
    // Failing a common filter keeps a boat out of the facets as well.
    if (!passes(boat, common)) return false;
    const failed = facets.filter(([, tests]) => !passes(boat, tests));
    if (failed.length === 0) facets.forEach(([name]) => show[name](boat));
    // With filters for pontoons and aluminum, a pontoon of another material fails the material
    // alone. It is offered as a material, because choosing that would show it, but adds nothing to
    // the classes or makes. A boat that fails two facets is offered nowhere, since lifting one
    // filter wouldn't be enough.
    if (failed.length === 1) show[failed[0]![0]](boat);
    return failed.length === 0;
  });

  const makes = [...shown.makeModel.keys()].sort(collator.compare);
  return {
    matches,
    facets: {
      // Boats without a class or make leave entries without a value; some models are numbers.
      class: [
        ...CLASSES.filter(({ value }) => shown.boatClass.has(value)),
        { value: null, heading: 'Power Boats' },
      ],
      make: [...makes.map((value) => ({ value })), { value: null, count: 1 }],
      makeModel: [
        ...makes.map((value) => ({
          value,
          model: [...shown.makeModel.get(value)!]
            .sort(collator.compare)
            .map((model) => ({ value: Number(model) || model })),
        })),
        { value: null, model: [{ value: 320 }] },
      ],
      hullMaterial: labelled(shown.hullMaterial, HULL_MATERIALS),
      hullShape: labelled(shown.hullShape, HULL_SHAPES),
    },
  };
}

function labelled(values: Set<string>, labels: Record<string, string>) {
  return [...values].sort().map((value) => ({ heading: labels[value] ?? value, value }));
}

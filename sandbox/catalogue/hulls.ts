/**
 * Gives the codes of hull materials and shapes the labels that people read; the search facets use
 * them as headings and fall back to the bare code where no label exists.
 */
export const HULL_MATERIALS: Record<string, string> = {
  aluminum: 'Aluminum',
  'carbon-fiber': 'Carbon/Fiber',
  'fiberglass-composite': 'Fiberglass/Composite',
  'fiberglass-reinforced': 'Fiberglass/Reinforced',
  hypalon: 'Hypalon',
  plastic: 'Plastic',
  pvc: 'PVC',
  steel: 'Steel',
  wood: 'Wood',
};

export const HULL_SHAPES: Record<string, string> = {
  catamaran: 'Catamaran',
  'deep-v': 'Deep V',
  displacement: 'Displacement',
  'fin-keel': 'Fin Keel',
  'flat-bottom': 'Flat Bottom',
  'full-keel': 'Full Keel',
  'modified-v': 'Modified V',
  other: 'Other',
  pontoon: 'Pontoon',
  'semi-displacement': 'Semi Displacement',
};

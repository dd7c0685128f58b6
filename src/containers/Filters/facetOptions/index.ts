export { filterHullMaterials, normalizeHullMaterial } from './hullMaterials';
export { useDropDownOptions } from './useDropDownOptions';
export { useHullMaterialCleanup, useHullShapeSlugMapping } from './useHullValues';
export { useSearchFilterQueryParams } from './useSearchFilterQueryParams';

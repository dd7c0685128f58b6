/** Materials are compared without regard to case and blanks. */
export const normalizeHullMaterial = (material: string): string =>
  material.trim().toLowerCase().replace(/\s+/g, ' ');

/** The materials that are offered, each written as its option. */
export const filterHullMaterials = (materials: string, options: readonly string[]): string => {
  if (!materials || options.length === 0) return materials;
  const offered = new Map(options.map((option) => [normalizeHullMaterial(option), option]));
  return materials
    .split(',')
    .flatMap((material) => offered.get(normalizeHullMaterial(material)) || [])
    .join();
};

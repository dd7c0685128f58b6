/*
 * Converts hull materials and shapes between comma-separated slugs and the labels that people
 * read. Labels become slugs by one rule, which the heading lookup applies to its slugs again, so
 * that loosely written ones are still found. Materials have wording rules of their own, while
 * shapes can take their headings from a list of options.
 */
import { capitalize } from '@/lib/capitalize';
import type { UnknownRecord } from './bodyParams';

const pieces = (text: string): string[] => text.split(',').map((piece) => piece.trim());

/**
 * The last step joins neighbouring hyphens: "Carbon / Fiber" is "carbon---fiber" before it and
 * "carbon-fiber" after.
 */
const toSlug = (label: string): string =>
  label
    .trim()
    .toLowerCase()
    .replace(/\/|\s+/g, '-')
    .replace(/-+/g, '-');

const capitalizeParts = (slug: string): string =>
  slug.split('-').filter(Boolean).map(capitalize).join(' ');

/** Comma-separated labels as slugs: of hulls, and of all else that is named in words. */
export const hullDisplayToSlug = (labels: string): string => labels.split(',').map(toSlug).join();

export const normalizeHullSlugs = <Search extends UnknownRecord>(search: Search): Search => {
  const slugs = ['hullMaterial', 'hullShape'].flatMap((key) => {
    const labels = String(search[key] ?? '');
    // A blank field yields no pair, so the spread below leaves its old value in place.
    return labels.trim() ? [[key, hullDisplayToSlug(labels)]] : [];
  });
  return { ...search, ...Object.fromEntries(slugs) };
};

const hullMaterialLabels = (slug: string): string | string[] => {
  if (slug === '') return [];
  if (slug === 'fiberglass') return ['Fiberglass/Composite', 'Fiberglass/Reinforced'];
  // Must come before the hyphen rule, which would make it "Ferro/Cement".
  if (slug === 'ferro-cement') return 'Ferro-cement';
  if (slug.includes('-')) return slug.split('-').map(capitalize).join('/');
  // Text with a slash is taken for a finished label and kept.
  return slug.includes('/') ? slug : capitalize(slug);
};

/** Comma-separated hull-material slugs as labels. */
export const formatHullOptions = (slugs: string): string =>
  pieces(slugs).flatMap(hullMaterialLabels).join();

/** Comma-separated hull-shape slugs as labels. */
export const formatHullShapeOptions = (slugs: string): string =>
  pieces(slugs).filter(Boolean).map(capitalizeParts).join();

export type HullShapeOption = { heading?: string; value?: string };

/** Comma-separated hull-shape slugs as the headings of the filter's own options. */
export const mapHullShapeSlugsToHeadings = (
  slugs: string,
  options: readonly HullShapeOption[],
): string => {
  if (!slugs || options.length === 0) return slugs;
  const headings = new Map<string, string>();
  for (const { heading, value } of options) {
    const label = heading || value;
    if (!label) continue;
    // Without a value the heading supplies the key: "Flat (Jon)" becomes "flat-jon-", then
    // "flat-jon". Of options that share a key, the last one wins.
    const key =
      value ||
      label
        .toLowerCase()
        .replace(/[^a-z0-9]+/g, '-')
        .replace(/^-|-$/g, '');
    headings.set(key.toLowerCase(), label);
  }
  return slugs
    .split(',')
    .map(toSlug)
    .map((slug) => headings.get(slug) ?? capitalizeParts(slug))
    .filter(Boolean)
    .join();
};

/** Sorted for display, "Other" last. */
export const organizeHullOptions = (labels: readonly string[] | null | undefined): string[] => {
  // Sorts a copy, since `sort` would reorder the caller's array.
  const sorted = Array.isArray(labels) ? [...labels].sort((a, b) => a.localeCompare(b)) : [];
  const other = sorted.findIndex((label) => label.toLowerCase() === 'other');
  if (other >= 0) sorted.push(...sorted.splice(other, 1));
  return sorted;
};

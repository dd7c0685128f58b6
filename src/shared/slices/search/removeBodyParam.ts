import { isRecord, type SearchBodyParams } from '@/utils/search/bodyParams';

const without = <Entries extends object>(entries: Entries, key: string): Entries =>
  Object.fromEntries(Object.entries(entries).filter(([name]) => name !== key)) as Entries;

/** Takes one code out of its feature list; undefined when the key names no code that is there. */
const removeFeatureCode = (params: SearchBodyParams, key: string): SearchBodyParams | undefined => {
  const match = /^features\.(.+?)::(.+)$/s.exec(key);
  const [, feature = '', code] = match ?? [];
  const { features } = params;
  const codes = isRecord(features) ? features[feature] : undefined;
  if (!isRecord(features) || !Array.isArray(codes)) return undefined;

  const kept = codes.filter((entry) => entry !== code);
  if (kept.length === codes.length) return undefined;
  if (kept.length > 0) return { ...params, features: { ...features, [feature]: kept } };
  const others = without(features, feature);
  return Object.keys(others).length > 0
    ? { ...params, features: others }
    : without(params, 'features');
};

/** The key is a whole group, or "features.", a feature, "::" and one of its codes. */
export const withoutBodyParam = (params: SearchBodyParams, key: string): SearchBodyParams =>
  removeFeatureCode(params, key) ?? (Object.hasOwn(params, key) ? without(params, key) : params);

/** The search form of a make or model: "Grady-White" is "grady--white", "Bay & Sea" "bay$sea". */
export function nameSlug(name: string): string {
  return name
    .toLowerCase()
    .replace(/(?<=\w)-(?=\w)/g, '--')
    .replace(/\s/g, name.includes('&') ? '' : '-')
    .replaceAll('&', '$');
}

/** A test for names against values that may be slugs or the names themselves. */
export function namesMatcher(values: readonly string[]): (name: string) => boolean {
  const wanted = new Set(values.map((value) => value.trim().toLowerCase()));
  return (name) => wanted.has(name.toLowerCase()) || wanted.has(nameSlug(name));
}

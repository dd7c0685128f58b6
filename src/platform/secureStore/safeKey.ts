/** The secure store takes letters, digits, ".", "_" and "-" only. */
export const safeKey = (name: string): string => name.replace(/[^\w.-]/g, '_');

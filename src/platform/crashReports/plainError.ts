/** A copy without the fields that libraries hang on errors: they may hold tokens or addresses. */
export const plainError = (error: unknown): Error => {
  if (!(error instanceof Error)) return new Error(String(error));
  const { name, message, stack } = error;
  return Object.assign(new Error(message), { name, stack });
};

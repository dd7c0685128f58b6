/**
 * Defines the password rules and checks a password against them. One filter decides which rules
 * apply, and both the displayed list and the yes-or-no check use it. The matching rule carries a
 * type so that the filter can drop it when there is nothing to compare.
 */
const SafetyPolicyType = { MATCH_PASSWORD: 'MATCH_PASSWORD' } as const;

interface PasswordPolicy {
  label: string;
  /** A rule that compares the password with its confirmation. */
  type?: typeof SafetyPolicyType.MATCH_PASSWORD;
  condition: (password: string, confirmPassword: string) => boolean;
}

export const defaultPasswordPolicies: readonly PasswordPolicy[] = [
  { label: 'At least 8 characters', condition: (password) => password.length >= 8 },
  {
    label: 'Lowercase & uppercase letters',
    condition: (password) => /[a-z]/.test(password) && /[A-Z]/.test(password),
  },
  { label: 'Numeric characters', condition: (password) => /[0-9]/.test(password) },
  {
    label: 'Passwords must match',
    type: SafetyPolicyType.MATCH_PASSWORD,
    // Two empty fields are equal but do not count as a match.
    condition: (password, confirmPassword) => password !== '' && password === confirmPassword,
  },
];

export const applicablePolicies = (policies: readonly PasswordPolicy[], compares: boolean) =>
  policies.filter(({ type }) => compares || type !== SafetyPolicyType.MATCH_PASSWORD);

/**
 * Matching is required when the caller asks for it and a confirmation has been typed. With
 * "Passw0rd", true and "", the rule is dropped and the result is true.
 */
export const validatePassword = (
  password: string,
  checkMatch = false,
  confirmPassword = '',
  policies = defaultPasswordPolicies,
): boolean =>
  applicablePolicies(policies, checkMatch && confirmPassword !== '').every(({ condition }) =>
    condition(password, confirmPassword),
  );

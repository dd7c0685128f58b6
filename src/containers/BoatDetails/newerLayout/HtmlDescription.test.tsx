/*
 * Checks when a description is cut and offers "Show more", at the boundary of 450 characters and
 * with content that does not count towards it.
 */
import { render, screen } from '@testing-library/react-native';

import { HtmlDescription } from './HtmlDescription';

const text = (length: number) => 'a'.repeat(length);

// At 450 characters the text stays whole; at 451 it is cut to 450 with three dots. Runs of spaces
// count as one, and the content of a style element counts for nothing.
test.each([
  [`<p>${text(450)}</p>`, text(450), false],
  [`<p>${text(451)}</p>`, `${text(450)}...`, true],
  [text(451), `${text(450)}...`, true],
  [`Clean${' '.repeat(500)}hull`, 'Clean hull', false],
  [`<style>${text(500)}</style><p>Clean</p>`, 'Clean', false],
])('%.12s… is shown whole up to 450 characters', async (html, shown, isCut) => {
  await render(<HtmlDescription html={html} onToggle={() => {}} />);
  expect(screen.getByTestId('rich_text_description')).toHaveTextContent(shown);
  expect(screen.queryByText('Show\u00A0more') !== null).toBe(isCut);
});

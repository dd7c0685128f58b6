/*
 * Draws one button for each entry in a table of functions that open system dialogs, with a
 * PlatformHost after them. An entry's key is both the label and the React key of its button, so
 * adding an entry is enough to get another button.
 */
import { Button } from '@/components/buttons/Button';
import { showAlert } from '@/platform/alerts';
import { consent } from '@/platform/consent';
import { PlatformHost } from '@/platform/host';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { setting } from '@/platform/settings';
import { share } from '@/platform/shareSheet';

import { Section } from '../Specimen';

/**
 * The values are functions, so nothing opens, and the TERMS_URL setting is not read, until a
 * button is pressed.
 */
const OPENERS = {
  Alert: () =>
    showAlert(
      'Remove this boat?',
      'It leaves your list of liked boats.',
      [{ text: 'Cancel', style: 'cancel' }, { text: 'Remove' }],
      { cancelable: true },
    ),
  'Share sheet': () =>
    share({ message: 'Look at this boat', url: 'https://quaymart.example/boat/1001/' }),
  'Consent notice': () => consent.showNotice(),
  'Consent preferences': () => consent.showPreferences(),
  'In-app browser': () => inAppBrowser.open(setting('TERMS_URL')),
};

/**
 * The buttons follow the order in which the table is written. The void drops what an opener
 * returns, so the press handler itself returns nothing.
 */
export default function SystemDialogs() {
  return (
    <Section title="System dialogs">
      {Object.entries(OPENERS).map(([name, open]) => (
        <Button key={name} text={name} handlePress={() => void open()} />
      ))}
      <PlatformHost />
    </Section>
  );
}

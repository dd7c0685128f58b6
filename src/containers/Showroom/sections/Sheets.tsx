/*
 * Renders a gallery of bottom sheets, sheet footers, a modal and popups. The two sheets are opened
 * imperatively: the buttons call present() through refs, and the short sheet's cancel and apply
 * buttons call dismiss() the same way. Each sheet reports its closing to a counter shown in the
 * first specimen's title, which makes the close callback observable. Modal and Popup are placed
 * inline in boxes of fixed height.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { BottomTabFooter } from '@/components/sheets/BottomTabFooter';
import { BottomTabOverlay } from '@/components/sheets/BottomTabOverlay';
import { BottomTabSheet } from '@/components/sheets/BottomTabSheet';
import type { BottomTabSheetRef } from '@/components/sheets/bottomTabSheetTypes';
import { Modal } from '@/components/sheets/Modal';
import { Popup } from '@/components/sheets/Popup';
import { spacing, ThemedText } from '@/theme';

import { Section, Specimen } from '../Specimen';

const SHORT = ['Recommended', 'Newest first', 'Price: low to high', 'Price: high to low'];
/**
 * Thirty entries, enough to give the long sheet a list to scroll. The index starts at 0, so adding
 * 1 yields "Row 1" to "Row 30".
 */
const LONG = Array.from({ length: 30 }, (_, row) => `Row ${row + 1}`);

/**
 * Fills a sheet with plain lines. Each text is its own React key, so a list passed in must not
 * hold duplicates.
 */
const Rows = ({ texts }: { texts: string[] }) => (
  <View style={styles.rows}>
    {texts.map((text) => (
      <ThemedText key={text} variant="bodyDefault">
        {text}
      </ThemedText>
    ))}
  </View>
);

/** A picture of the given proportions, without a server. */
const picture = (color: string, width = 600, height = 400) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="80" fill="white"/></svg>`,
  )}`;
/**
 * Used by both popups, so apart from their ids and box heights they differ just in the picture:
 * 1000 by 500, twice as wide as tall, against 400 by 900.
 */
const MESSAGE = 'Save your searches and hear about price drops before everybody else does.';

export default function Sheets() {
  // Null until the sheet has mounted, hence the optional calls; a press before that does nothing.
  const short = useRef<BottomTabSheetRef>(null);
  const long = useRef<BottomTabSheetRef>(null);
  const [closings, setClosings] = useState(0);
  // Passed to both sheets and to the first two footers, so their cancel buttons raise the number
  // as well. The updater form adds to the latest count, so two calls before a render still add 2.
  const countClosing = () => setClosings((count) => count + 1);

  return (
    <Section title="Sheets and dialogs">
      <Specimen title={`Closed ${closings} times`}>
        <TapButton text="Open a short sheet" handlePress={() => short.current?.present()} />
        <TapButton text="Open a long sheet" handlePress={() => long.current?.present()} />
      </Specimen>
      <Specimen title="BottomTabFooter: with count, without result, with a title of its own">
        <View style={styles.wide}>
          <BottomTabFooter onPressCancel={countClosing} count={12_400} />
          <BottomTabFooter onPressCancel={countClosing} />
          <BottomTabFooter applyButtonTitle="Save Search" />
        </View>
      </Specimen>
      <Specimen title="Modal">
        <View style={{ height: 300 }}>
          <Modal
            title="Leave this page?"
            tagline="Your answers are kept."
            primary={{ button: 'Leave' }}
            secondary={{ button: 'Stay' }}
          />
        </View>
      </Specimen>
      <Specimen title="Popup with a wide and with a tall picture">
        <View style={{ height: 500 }}>
          <Popup
            hide={false}
            id="1"
            title="New on board"
            message={MESSAGE}
            imageUrl={picture('steelblue', 1000, 500)}
          />
        </View>
        <View style={{ height: 400 }}>
          <Popup
            hide={false}
            id="2"
            title="New on board"
            message={MESSAGE}
            imageUrl={picture('peru', 400, 900)}
          />
        </View>
      </Specimen>
      <BottomTabSheet ref={short} onBottomSheetClose={countClosing}>
        <BottomTabOverlay
          headerTitle="Sort by"
          applyButtonTitle="Apply"
          onPressCancel={() => short.current?.dismiss()}
          onPressApply={() => short.current?.dismiss()}
        >
          <Rows texts={SHORT} />
        </BottomTabOverlay>
      </BottomTabSheet>
      <BottomTabSheet ref={long} onBottomSheetClose={countClosing} maxDynamicContentSize={500}>
        <BottomTabOverlay headerTitle="Length" headerTitleButton="Reset" count={950}>
          <Rows texts={LONG} />
        </BottomTabOverlay>
      </BottomTabSheet>
    </Section>
  );
}

/**
 * The negative margin widens the footers by spacing.md on each side, reaching past the content box
 * around them.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -spacing.md },
  rows: { paddingHorizontal: spacing.md, gap: spacing.md },
});

import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/shared/components/buttons/TapButton';
import { BottomTabFooter } from '@/shared/components/sheets/BottomTabFooter';
import { BottomTabOverlay } from '@/shared/components/sheets/BottomTabOverlay';
import { BottomTabSheet } from '@/shared/components/sheets/BottomTabSheet';
import type { BottomTabSheetRef } from '@/shared/components/sheets/bottomTabSheetTypes';
import { spacing, ThemedText } from '@/theme';

import { GallerySection, Specimen } from '../Specimen';

const SHORT = ['Recommended', 'Newest first', 'Price: low to high', 'Price: high to low'];
const LONG = Array.from({ length: 30 }, (_, row) => `Row ${row + 1}`);

const Rows = ({ texts }: { texts: string[] }) => (
  <View style={styles.rows}>
    {texts.map((text) => (
      <ThemedText key={text} variant="bodyDefault">
        {text}
      </ThemedText>
    ))}
  </View>
);

export default function Sheets() {
  const short = useRef<BottomTabSheetRef>(null);
  const long = useRef<BottomTabSheetRef>(null);
  const [closings, setClosings] = useState(0);
  const countClosing = () => setClosings((count) => count + 1);

  return (
    <GallerySection title="Bottom sheets">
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
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -spacing.md },
  rows: { paddingHorizontal: spacing.md, gap: spacing.md },
});

/*
 * Renders a gallery of listing pictures, tags, skeleton blocks and a card, without state or
 * handlers. Both picture components are shown in the same two situations, with no source and with
 * a source meant to fail, so their fallbacks can be compared side by side. The tags come from a
 * list whose order decides how each one is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { CardTag } from '@/shared/components/boats/CardTag';
import { CardWrapper } from '@/shared/components/layout/CardWrapper';
import { WrappedShimmerPlaceholder } from '@/shared/components/layout/WrappedShimmerPlaceholder';
import { ErrorResilientImage } from '@/shared/components/pictures/ErrorResilientImage';
import { LoadingImage } from '@/shared/components/pictures/LoadingImage';
import { spacing, ThemedText } from '@/theme';

import { GallerySection, Specimen } from '../Specimen';

/**
 * Path that must not lead to a picture. If one were ever served there, the failed-address samples
 * would show it instead of their fallback.
 */
const MISSING = '/no-such-picture.jpg';
/**
 * Order matters: the render passes isUpdated={index > 1}, so the entries at 0 and 1 are plain and
 * those at 2 and 3 are updated. Inserting a tag at the front would shift "Sale Pending" to index 2
 * and mark it updated. The texts also serve as React keys and must stay unique.
 */
const TAGS = ['Featured', 'Sale Pending', 'Recently Added', 'Price Drop: $12,500'];

export default function ListingPictures() {
  return (
    <GallerySection title="Listing pictures, tags and skeletons">
      <Specimen title="ErrorResilientImage: no address, failed address">
        <View style={styles.row}>
          <ErrorResilientImage style={styles.picture} />
          <ErrorResilientImage source={MISSING} style={styles.picture} />
        </View>
      </Specimen>
      <Specimen title="LoadingImage: no address, failed address">
        <View style={styles.row}>
          <LoadingImage style={styles.picture} />
          <LoadingImage source={MISSING} style={styles.picture} />
        </View>
      </Specimen>
      <Specimen title="CardTag: plain and updated">
        {TAGS.map((tag, index) => (
          <View key={tag} style={styles.tag}>
            <CardTag tagTitle={tag} isUpdated={index > 1} />
          </View>
        ))}
      </Specimen>
      <Specimen title="SkeletonLoader">
        <View style={styles.row}>
          <WrappedShimmerPlaceholder width={80} height={80} shimmerStyle={styles.round} />
          <View style={styles.lines}>
            <WrappedShimmerPlaceholder width={220} />
            <WrappedShimmerPlaceholder width={160} />
            <WrappedShimmerPlaceholder width={190} />
          </View>
        </View>
      </Specimen>
      <Specimen title="CardWrapper">
        <CardWrapper style={styles.card}>
          <ThemedText variant="bodyDefault">A card&apos;s surface</ThemedText>
        </CardWrapper>
      </Specimen>
    </GallerySection>
  );
}

/**
 * With flex: 1 the two pictures of a row share its width equally after the gap, and the fixed
 * height of 130 keeps the box open even when no image loads.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  picture: { flex: 1, height: 130, borderRadius: 10 },
  tag: { height: 34, borderRadius: 4, backgroundColor: '#7d9cba' },
  round: { borderRadius: 8 },
  lines: { gap: spacing.s12, justifyContent: 'center' },
  card: { padding: spacing.md },
});

/*
 * Renders a gallery of picture components, covering absent, failing and working images. Working
 * images are SVG data URIs generated in the code, so slides and gallery entries need no network.
 * One list of slides feeds both the slideshow and the vertical gallery, reshaped for the latter.
 */
import { StyleSheet, View } from 'react-native';

import { ErrorResilientImage } from '@/components/pictures/ErrorResilientImage';
import { LoadingImage } from '@/components/pictures/LoadingImage';
import { PlaceholderImage } from '@/components/pictures/PlaceholderImage';
import { Slideshow } from '@/components/pictures/Slideshow';
import { VerticalImageGallery } from '@/components/pictures/VerticalImageGallery';
import { spacing } from '@/theme';

import { Section, Specimen } from '../Specimen';

const nothing = () => undefined;
/**
 * Must not resolve to a real picture, or the failed-address samples would no longer show their
 * fallback.
 */
const MISSING = '/no-such-picture.jpg';
/** A picture of the given proportions, without a server. */
const picture = (color: string, width = 600, height = 400) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="80" fill="white"/></svg>`,
  )}`;
/**
 * Built once when the module loads, so it has to stay below picture, a const that cannot be called
 * before its definition. Each slide uses the default 600 by 400 size.
 */
const SLIDES = ['steelblue', 'seagreen', 'peru'].map((color) => ({ url: picture(color) }));

export default function Pictures() {
  // The gallery receives four entries: an empty object for the case without a source, then the
  // three slides with url moved to source.uri.
  return (
    <Section title="Pictures">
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
      <Specimen title="PlaceholderImage">
        <PlaceholderImage />
      </Specimen>
      <Specimen title="Slideshow">
        <View style={{ width: 328, height: 250 }}>
          <Slideshow images={SLIDES} imageWidth={328} imageHeight={400} viewImage={false} />
        </View>
      </Specimen>
      <Specimen title="VerticalImageGallery">
        <View style={{ height: 400 }}>
          <VerticalImageGallery
            images={[{}, ...SLIDES.map(({ url }) => ({ source: { uri: url } }))]}
            onImagePress={nothing}
          />
        </View>
      </Specimen>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  picture: { flex: 1, height: 130, borderRadius: 10 },
});

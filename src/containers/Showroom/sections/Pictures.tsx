import { useState } from 'react';
import { View } from 'react-native';
import { Circle } from 'react-native-svg';

import { TapButton } from '@/shared/components/buttons/TapButton';
import { MaskedSpotlight } from '@/shared/components/layout/MaskedSpotlight';
import { ErrorModal } from '@/shared/components/messages/ErrorModal';
import { Loading } from '@/shared/components/messages/Loading';
import { PlaceholderImage } from '@/shared/components/pictures/PlaceholderImage';
import { Slideshow } from '@/shared/components/pictures/Slideshow';
import { VerticalImageGallery } from '@/shared/components/pictures/VerticalImageGallery';
import { Modal } from '@/shared/components/sheets/Modal';
import { Popup } from '@/shared/components/sheets/Popup';

import { GallerySection, Specimen } from '../Specimen';

const nothing = () => undefined;
/** A picture of the given proportions, without a server. */
const picture = (color: string, width = 600, height = 400) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${color}"/><circle cx="50%" cy="50%" r="80" fill="white"/></svg>`,
  )}`;
const SLIDES = ['steelblue', 'seagreen', 'peru'].map((color) => ({ url: picture(color) }));
const MESSAGE = 'Save your searches and hear about price drops before everybody else does.';

export default function Pictures() {
  const [open, setOpen] = useState<'loading' | 'spotlight'>();

  return (
    <GallerySection title="Dialogs and pictures">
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
      <Specimen title="Over the whole screen">
        <TapButton text="Loading" handlePress={() => setOpen('loading')} />
        <TapButton text="Spotlight" handlePress={() => setOpen('spotlight')} />
        <Loading appInitialized show={open === 'loading'} />
        <MaskedSpotlight
          isVisible={open === 'spotlight'}
          dismissOnBackgroundPress
          onClose={() => setOpen(undefined)}
          renderMask={() => <Circle cx={120} cy={200} r={60} fill="#000" />}
        />
        <ErrorModal
          isSuccess={false}
          header="Oh no!"
          message="That did not work."
          buttonText="Close"
          closeFunc={nothing}
        />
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
    </GallerySection>
  );
}

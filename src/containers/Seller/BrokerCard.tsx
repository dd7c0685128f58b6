/*
 * Draws a broker as a picture beside a column of name, badge, seller name and phone. BrokerCard
 * looks up the picture's size from its variant and leaves out the picture, badge or phone when its
 * condition fails. It keeps no state; a press on the number is left to PhoneLink, which receives
 * onPhonePress.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { icons } from '@/components/icons';
import { ErrorResilientImage } from '@/components/pictures/ErrorResilientImage';
import { Text } from '@/components/texts/Text';
import { legacyColors, radius } from '@/theme';
import { isSecuredMediaUrl } from '@/utils/images';

import { PhoneLink } from './PhoneLink';
import { capitalizeWords } from './sellerTexts';
import type { BrokerCardData } from './useBrokerDealer';

/**
 * Each member needs an entry in IMAGE_SIZE; without one the picture would get an undefined width
 * and height.
 */
export enum BrokerImageSizeVariant {
  SMALL = 'small',
  LARGE = 'large',
}

interface TopPositionedImageProps {
  /**
   * Rendered as given: BrokerCard calls isSecuredMediaUrl before it mounts the picture.
   */
  imageUrl: string;
  /**
   * Has to bring a width and height, because the image is positioned absolutely and adds nothing
   * to the size of its box.
   */
  style: ViewProps['style'];
  testID?: string;
}

/** Fills its box from the top down, so that a portrait keeps its head. */
const TopPositionedImage = ({ imageUrl, style, testID }: TopPositionedImageProps) => (
  <View testID={testID} style={[styles.picture, style]}>
    <ErrorResilientImage
      source={imageUrl}
      contentFit="cover"
      contentPosition="top"
      style={StyleSheet.absoluteFill}
    />
  </View>
);

const VERIFIED_BROKER_TEXT = 'Verified Broker';
/**
 * Used for both width and height, so SMALL gives a square of 76 by 76 and LARGE one of 112 by 112.
 */
const IMAGE_SIZE = { [BrokerImageSizeVariant.SMALL]: 76, [BrokerImageSizeVariant.LARGE]: 112 };
/**
 * Lets tests tell the broker's number from the dealer's, for which DealerCard passes no ids.
 */
const PHONE_TEST_IDS = {
  button: 'call_broker_button',
  icon: 'call_broker_icon',
  text: 'broker_phone_text',
};

/**
 * The biography is left out because BrokerDescription shows it below the card.
 */
interface Props extends Omit<BrokerCardData, 'brokerDescription' | 'verifiedBroker'> {
  /**
   * Leaving this out shows the badge, as the default is true; only an explicit false hides it.
   */
  verifiedBroker?: boolean;
  brokerImageSize?: BrokerImageSizeVariant;
  /**
   * Wins over a usable picture. The text column then starts at the card's left edge.
   */
  hideImage?: boolean;
  onPhonePress?: () => void;
}

/** The person who sells a boat for a dealer. */
export const BrokerCard = ({
  brokerName,
  verifiedBroker = true,
  sellerName,
  brokerPhone,
  brokerImage,
  brokerImageSize = BrokerImageSizeVariant.SMALL,
  hideImage = false,
  onPhonePress,
}: Props) => {
  const size = IMAGE_SIZE[brokerImageSize];
  return (
    <View testID="broker_card" style={styles.card}>
      {!hideImage && isSecuredMediaUrl(brokerImage) && (
        <TopPositionedImage
          testID="broker_image"
          imageUrl={brokerImage}
          style={{ width: size, height: size, borderRadius: radius.md }}
        />
      )}
      <View testID="broker_card_info" style={styles.info}>
        <Text testID="broker_name_text" style={[styles.text, styles.name]}>
          {brokerName}
        </Text>
        {verifiedBroker && (
          <View testID="verified_broker_badge" style={styles.badge}>
            <icons.VerifiedBrokerIcon testID="verified_broker_icon" width={24} height={20} />
            <Text testID="verified_broker_text" style={styles.text}>
              {VERIFIED_BROKER_TEXT}
            </Text>
          </View>
        )}
        <Text testID="seller_name_text" style={styles.text}>
          {capitalizeWords(sellerName)}
        </Text>
        {brokerPhone !== '' && (
          <PhoneLink
            phone={brokerPhone}
            iconSize={12}
            onPress={onPhonePress}
            testIDs={PHONE_TEST_IDS}
          />
        )}
      </View>
    </View>
  );
};

/**
 * In info, flex: 1 limits the column to the width beside the picture, so long names wrap instead
 * of running out of the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  info: { flex: 1, gap: 4 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: {
    fontSize: 14,
    lineHeight: 20,
    color: legacyColors.color.gray5,
  },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '500' },
  picture: { overflow: 'hidden' },
});

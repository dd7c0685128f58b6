/*
 * Lays out a dealer either with the logo beside the text or as a centred stack with the logo
 * below. DealerCard derives a few flags from the variant and the logo, and these decide the
 * arrangement, what DealerInfo receives and how PartnershipBadge is aligned. The card is memoised
 * on shallowly equal props, so a new onPhonePress function on each render of the parent makes it
 * render again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorResilientImage } from '@/components/pictures/ErrorResilientImage';
import { Text, TextSpan } from '@/components/texts/Text';
import { legacyColors } from '@/theme';
import { isSecuredMediaUrl } from '@/utils/images';

import { PhoneLink } from './PhoneLink';
import type { DealerCardData } from './useBrokerDealer';

export enum DealerCardVariant {
  /** Under the card of the person who sells for the dealer. */
  SALES_REP = 'sales-rep',
  /**
   * The one variant that is not centred: it keeps the row and left-aligned text even without a
   * logo.
   */
  CONTACT_SELLER = 'contact-seller',
  /**
   * A row when there is a logo, a centred stack when there is none; the badge is centred in both.
   */
  LISTED_BY = 'listed-by',
}

const PARTNERSHIP = 'Trusted Quaymart Partner';
const SEPARATOR = ' | ';
/**
 * Other badges have no years here. They still show the partnership text, but without a separator
 * or years.
 */
const BADGE_YEARS: Partial<Record<string, string>> = { gold: '10+ Years', silver: '5+ Years' };

const PartnershipBadge = ({ badge, isCentered }: { badge: string; isCentered: boolean }) => {
  // For gold this is '10+ Years', which follows the separator; when undefined, both expressions
  // below render nothing.
  const years = BADGE_YEARS[badge];
  return (
    <Text style={[styles.partnership, isCentered && styles.centeredText]}>
      {PARTNERSHIP}
      {years && SEPARATOR}
      {years && <TextSpan style={styles.years}>{years}</TextSpan>}
    </Text>
  );
};

interface DealerInfoProps {
  dealerName: string;
  dealerAddress?: string;
  dealerPhone?: string;
  /**
   * True when the logo is not beside the text. It also widens the space below the name from 4 to
   * 12.
   */
  centered: boolean;
  onPhonePress?: () => void;
}

const DealerInfo = ({
  dealerName,
  dealerAddress,
  dealerPhone,
  centered,
  onPhonePress,
}: DealerInfoProps) => {
  const textAlign = centered ? 'center' : 'left';
  return (
    <View style={centered ? styles.centered : styles.info}>
      <Text style={[styles.name, { textAlign, marginBottom: centered ? 12 : 4 }]}>
        {dealerName}
      </Text>
      {!!dealerAddress && <Text style={[styles.address, { textAlign }]}>{dealerAddress}</Text>}
      {!!dealerPhone && <PhoneLink phone={dealerPhone} iconSize={14} onPress={onPhonePress} />}
    </View>
  );
};

/**
 * Needed by the style sheet at module load, so it cannot move below it.
 */
const { fontSizes, lineHeights, fontWeights, color } = legacyColors;

/**
 * Only the name and the variant are required; a missing address, phone, logo or badge simply
 * leaves its part out.
 */
interface Props extends Partial<Omit<DealerCardData, 'activeListings' | 'soldListings'>> {
  dealerName: string;
  variant: DealerCardVariant;
  hideLogo?: boolean;
  onPhonePress?: () => void;
}

/** The dealer: logo, name, address and phone, as far as the variant and the dealer have them. */
export const DealerCard = memo(function DealerCard({
  logoUrl,
  dealerName,
  variant,
  dealerAddress,
  dealerPhone,
  badge,
  hideLogo = false,
  onPhonePress,
}: Props) {
  const isSalesRep = variant === DealerCardVariant.SALES_REP;
  const isCentered = variant !== DealerCardVariant.CONTACT_SELLER;
  // A hidden logo counts as none, for the arrangement as well as for the address.
  const hasLogo = Boolean(logoUrl) && !hideLogo;
  // SALES_REP is always stacked and CONTACT_SELLER always a row. LISTED_BY depends on the logo:
  // with one, true && (true || false) gives a row; without one, true && (false || false) gives the
  // stack.
  const isLogoBesideText = !isSalesRep && (hasLogo || !isCentered);

  // For SALES_REP the dealer's phone is left out, as the broker's card has a number of its own.
  // The address goes too if there is a logo, leaving just the name above it; without a logo the
  // address stays.
  const info = (
    <DealerInfo
      centered={!isLogoBesideText}
      dealerName={dealerName}
      dealerAddress={isSalesRep && hasLogo ? undefined : dealerAddress}
      dealerPhone={isSalesRep ? undefined : dealerPhone}
      onPhonePress={onPhonePress}
    />
  );
  // Testing logoUrl again narrows its type to a string, which the flag alone does not do for the
  // compiler. A false result renders nothing.
  const logo = hasLogo && logoUrl && isSecuredMediaUrl(logoUrl) && (
    <ErrorResilientImage
      testID="dealer_card_logo"
      source={logoUrl}
      contentFit="contain"
      style={isSalesRep ? styles.largeLogo : styles.logo}
    />
  );

  return (
    <View style={[styles.card, isCentered && styles.centered]}>
      {isLogoBesideText ? (
        <View style={styles.row}>
          {logo}
          {info}
        </View>
      ) : (
        <>
          {info}
          {logo}
        </>
      )}
      {!!badge && <PartnershipBadge badge={badge} isCentered={isCentered} />}
    </View>
  );
});

/**
 * The style info fills the row beside the logo, while centered serves both the card and the
 * stacked text.
 */
const styles = StyleSheet.create({
  card: { gap: 8, backgroundColor: legacyColors.card },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  logo: { width: 130, height: 76, marginRight: 6 },
  largeLogo: { width: 200, height: 94 },
  partnership: {
    fontSize: legacyColors.fontSizes.partnership,
    lineHeight: 20,
    color: legacyColors.color.gray5,
  },
  centeredText: { textAlign: 'center' },
  years: { fontWeight: legacyColors.fontWeights.semibold },
  info: { flex: 1, alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  name: {
    fontSize: fontSizes.dealerName,
    lineHeight: lineHeights.dealerName,
    fontWeight: fontWeights.semibold,
    color: color.gray5,
  },
  address: {
    marginBottom: 4,
    fontSize: fontSizes.address,
    lineHeight: lineHeights.address,
    color: color.gray5,
  },
});

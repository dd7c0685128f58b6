/*
 * Arranges a dealer's details in one of two layouts, chosen from the variant and the presence of a
 * logo. Either the logo stands to the left of the text in a row, or the text comes first with the
 * logo below it. DealerInfo draws the text and is told which alignment fits, and a partnership
 * badge closes the card in both cases.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorResilientImage } from '@/shared/components/pictures/ErrorResilientImage';
import { legacyColors } from '@/theme';
import { isSecuredMediaUrl } from '@/utils/images';

import { DealerInfo } from './DealerInfo';
import { PartnershipBadge } from './PartnershipBadge';
import { DealerCardVariant, type DealerCardData } from './types';

/**
 * Only the name and the variant are required; the other dealer fields may be left out, and their
 * part of the card then disappears.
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
  const hasLogo = Boolean(logoUrl) && !hideLogo;
  // A sales representative's card is always stacked. Otherwise a logo brings the row, and
  // CONTACT_SELLER uses the row even without one, which keeps its text on the left.
  const isLogoBesideText = !isSalesRep && (hasLogo || !isCentered);

  // For a sales representative the phone is left out, and the address appears only when there is
  // no logo to take its place.
  const info = (
    <DealerInfo
      centered={!isLogoBesideText}
      dealerName={dealerName}
      dealerAddress={isSalesRep && hasLogo ? undefined : dealerAddress}
      dealerPhone={isSalesRep ? undefined : dealerPhone}
      onPhonePress={onPhonePress}
    />
  );
  // The check on logoUrl itself is for the type checker, since hasLogo does not narrow the
  // optional address to a string.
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

const styles = StyleSheet.create({
  card: { gap: 8, backgroundColor: legacyColors.card },
  centered: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  logo: { width: 130, height: 76, marginRight: 6 },
  largeLogo: { width: 200, height: 94 },
});

/*
 * Shows the boat components with fixed sample data, from hearts and lists to price drops and
 * monthly payments. BOATS feeds the filled list, the carousels and the Like heart, so they all
 * draw on the same five boats. The samples cover the edge cases too: a missing picture, a price on
 * request, a pending sale, and lists that are empty or loading.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AdditionalBoats } from '@/components/boats/AdditionalBoats';
import { BoatCarousel } from '@/components/boats/BoatCarousel';
import { BoatMonthlyPayment } from '@/components/boats/BoatMonthlyPayment';
import { BoatMonthlyPaymentNew } from '@/components/boats/BoatMonthlyPaymentNew';
import { CardTag } from '@/components/boats/CardTag';
import { Like } from '@/components/boats/Like';
import { FONT_TYPE, PriceDrop } from '@/components/boats/PriceDrop';
import { PriceDropNew } from '@/components/boats/PriceDropNew';
import { icons } from '@/components/icons';
import { setting } from '@/platform/settings';
import { spacing } from '@/theme';

import { Section, Specimen } from '../Specimen';

/**
 * Ids follow the position, 1001 to 1005, and the picture's address is built from the id, so
 * reordering the entries changes which picture a boat gets. Index 3, the Catalina with id 1004,
 * has no img and shows how a boat without a picture looks.
 */
const BOATS = [
  { make: 'Grand Banks', year: 2019, price: '$1,249,000', sponsored: true },
  { make: 'Scout', year: 2022, price: '$189,500', status: 'pending-sale' },
  { make: 'Nautique Super Air Paragon', year: 2024, price: 'Request Price' },
  { make: 'Catalina', year: 1998, price: '$38,000' },
  { make: 'Sea Ray', year: 2015, price: '$92,900' },
].map((boat, index) => ({
  ...boat,
  id: 1001 + index,
  img: index === 3 ? undefined : `${setting('WEB_SITE_BASE_URL')}/img/${1001 + index}/1.jpg`,
}));

/**
 * The order matters: index > 1 below marks the last two as updated. The texts also serve as React
 * keys, so they must differ.
 */
const TAGS = ['Featured', 'Sale Pending', 'Recently Added', 'Price Drop: $12,500'];

/**
 * Goes to both the older and the newer payment component, so a difference on screen comes from the
 * components and not from the data.
 */
const FINANCED = {
  monthlyPayment: '$1,204',
  monthlyPaymentConditions: { termInMonths: 180, rateInPercentage: 7.49 },
};

const EMPTY = {
  message: 'No boats yet',
  tag: 'Like a boat and find it here',
  link: 'Search boats',
};

export default function Boats() {
  const { width } = useWindowDimensions();
  // Shared by the four carousels, which then differ just in their boats. The hook renders again
  // when the window changes size, so the width stays current.
  const carousel = { location: 'Boats Near You', width };

  return (
    <Section title="Boats">
      <Specimen title="Hearts: outline, filled, on the listing's bar">
        <View style={styles.row}>
          <icons.HeartIcon />
          <icons.HeartIcon filled />
          <Like boat={BOATS[0]!} likeIterationLabel="like_button" isNavBar />
        </View>
      </Specimen>
      <AdditionalBoats data={BOATS} title="Similar boats" showViewMore />
      <AdditionalBoats data={[]} title="More boats from this dealer" isFromDealer isLoading />
      <AdditionalBoats data={[]} title="My saved search" isSavedSearch />
      <Specimen title="BoatCarousel: looping, three, one, empty">
        <View style={styles.carousels}>
          <BoatCarousel {...carousel} boats={BOATS} />
          <BoatCarousel {...carousel} boats={BOATS.slice(0, 3)} />
          <BoatCarousel {...carousel} boats={BOATS.slice(0, 1)} />
          <BoatCarousel {...carousel} boats={[]} empty={EMPTY} />
        </View>
      </Specimen>
      <Specimen title="CardTag: plain and updated">
        {TAGS.map((tag, index) => (
          <View key={tag} style={styles.tag}>
            <CardTag tagTitle={tag} isUpdated={index > 1} />
          </View>
        ))}
      </Specimen>
      <Specimen title="Price drops">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <PriceDrop amount="$12,500" />
          <PriceDrop amount="$12,500" type={FONT_TYPE.RESULTS} />
          <PriceDropNew amount="$12,500" />
        </View>
      </Specimen>
      <Specimen title="BoatMonthlyPayment, older and newer">
        <BoatMonthlyPayment normalizedBoat={FINANCED} />
        <BoatMonthlyPaymentNew normalizedBoat={FINANCED} />
      </Specimen>
    </Section>
  );
}

/**
 * The negative margin of carousels undoes the spacing.md padding of the showroom's scroll content,
 * so they span the full window width that they are given.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  carousels: { gap: spacing.lg, marginHorizontal: -spacing.md },
  tag: { height: 34, borderRadius: 4, backgroundColor: '#7d9cba' },
});

/*
 * Lays out the body of the boat page, from the header and facts to the contact form, loan
 * calculator, seller and other boats. Remote flags choose between two layouts and decide where the
 * form and the other boats stand, so both are built once as elements and placed further down. The
 * record supplies the long texts and the loan conditions through memoised hooks. While placeholder
 * data is shown, rating and calculator are left out and the form is told to wait.
 */
import { useCallback, useMemo } from 'react';
import { View } from 'react-native';

import { ContactFormWrapper } from '@/containers/Contact/ContactFormWrapper';
import { BrokerDealerSection } from '@/containers/Seller/BrokerDealerSection';
import { useAppSelector } from '@/store/hooks';
import { PAGE_LOCATION } from '@/utils/analytics';
import {
  formatBoatDetails,
  formatBoatEngines,
  formatBoatLocation,
  formatBoatRatings,
  type NormalizedBoatDetails,
} from '@/utils/boats/details';
import { formatContactFormPreFilledComment } from '@/utils/boats/texts';
import type { BoatDetailsApiRecord, ListingSummary } from '@/utils/boats/types';
import { hasText } from '@/utils/html';
import { useBrokerDealerFlag, useNewBDPTabFlag, useNewContactFormFlag } from '@/utils/remoteConfig';

import { PaymentCalculator } from '../calculator/PaymentCalculator';
import { reportPhoneLead } from '../callSeller';
import * as newerLayout from '../newerLayout';
import * as olderLayout from '../olderLayout';
import { useContactFormVisibility } from '../sheet/useContactFormVisibility';
import { useBoatLeadNavigation } from '../useBoatLeadNavigation';
import { MoreBoats } from './MoreBoats';

/**
 * Compared exactly; a details group with this name is dropped before formatting.
 */
const SELLER_SECTION = 'Seller Info';

/** The listing's long information as texts, in the user's units. */
const useFormattedBoatDetails = (boat: BoatDetailsApiRecord) => {
  const units = useAppSelector(({ settings }) => settings.settings);
  const { description = '' } = boat;

  // Missing engines and details become empty lists, and a description in which hasText finds
  // nothing becomes an empty string, so the sections need no checks for absence.
  return useMemo(
    () => ({
      rating: formatBoatRatings(boat),
      description: hasText(description) ? description : '',
      boatLocationDescription: formatBoatLocation(boat),
      engines: formatBoatEngines(boat.engines, units) ?? [],
      details: formatBoatDetails(
        boat.details?.filter(({ section }) => section !== SELLER_SECTION) ?? [],
        units,
      ),
    }),
    [boat, description, units],
  );
};

/** A listing without conditions of its own is financed like those in the results. */
const useLoanConditions = ({ monthlyRate }: BoatDetailsApiRecord) => {
  // The shared rate, or 0 if there is none, applies when the record has no conditions. The term of
  // 0 that goes with it makes PaymentCalculator choose one by the price.
  const rate = useAppSelector(({ app }) => app.corvexData.rate) ?? 0;
  const conditions = monthlyRate?.conditions;
  return useMemo(
    () => conditions ?? { rateInPercentage: rate, termInMonths: 0 },
    [conditions, rate],
  );
};

/** The handle above the header and some air below it. */
const ROOM_AROUND_HEADER = 30;

interface Props {
  boat: BoatDetailsApiRecord;
  normalizedBoat: NormalizedBoatDetails;
  /** The dealer's other boats, or such as are like this one. */
  moreBoats: { boats: readonly ListingSummary[]; areFromDealer: boolean };
  isFromDealer: boolean;
  /** A liked boat's summary stands in for the details. */
  isPlaceholderData: boolean;
  /** Told the height that the collapsed sheet needs. */
  onRenderHeader: (height: number) => void;
}

export const BoatDetailBody = ({
  boat,
  normalizedBoat,
  moreBoats,
  isFromDealer,
  isPlaceholderData,
  onRenderHeader,
}: Props) => {
  const { isNewBDPTabEnabled } = useNewBDPTabFlag();
  // Both modules must export a header, an info and a sections component that accept the props
  // given below, since the flag swaps them as a set.
  const Layout = isNewBDPTabEnabled ? newerLayout : olderLayout;
  const { isBrokerDealerEnabled } = useBrokerDealerFlag();
  // The rest is spread into BoatDetailSections, so a field added to the formatted details arrives
  // there as a prop.
  const { rating, ...sections } = useFormattedBoatDetails(boat);
  const conditions = useLoanConditions(boat);
  const logPhoneLead = useCallback(() => reportPhoneLead(boat, PAGE_LOCATION.LISTED_BY), [boat]);

  const { isNewContactFormEnabled } = useNewContactFormFlag();
  const { handleAddBoatLead } = useBoatLeadNavigation(boat.id);
  // The first handler measures everything above the form, the second the form's wrapper, which
  // exists only with the new form. Setting collapsable to false there keeps React Native from
  // flattening the view away.
  const { onLayoutAboveForm, onContactFormLayout } = useContactFormVisibility();

  // Stands above the calculator with the new form flag and at the very end without it. The
  // normalised boat is passed as a prop only in the first case.
  const contactForm = (
    <ContactFormWrapper
      withClose={false}
      imtId={String(boat.id)}
      boat={isNewContactFormEnabled ? normalizedBoat : undefined}
      oemDetails={boat.oemDetails}
      leadValidation={boat.leadValidation}
      smsOptIn={isNewBDPTabEnabled && boat.smsOptIn}
      isWaiting={isPlaceholderData}
      label="boat_details_screen"
      contactFormPreFilledComment={formatContactFormPreFilledComment(normalizedBoat)}
      onContactSubmission={handleAddBoatLead}
      onDealerCardPhonePress={() => reportPhoneLead(boat, PAGE_LOCATION.DEALER_CARD)}
    />
  );
  const moreBoatsRow = <MoreBoats {...moreBoats} normalizedBoat={normalizedBoat} />;

  // The header reports its height plus 30, so a header of 120 asks for a sheet of 150. A missing
  // price becomes an empty string, for which PaymentCalculator draws nothing.
  return (
    <>
      <View onLayout={onLayoutAboveForm}>
        <View
          testID="boat-details-header-wrapper"
          onLayout={({ nativeEvent }) =>
            onRenderHeader(nativeEvent.layout.height + ROOM_AROUND_HEADER)
          }
        >
          <Layout.BoatDetailHeader normalizedBoat={normalizedBoat} />
        </View>
        <Layout.BoatDetailInfo
          normalizedBoat={normalizedBoat}
          rating={isPlaceholderData ? undefined : rating}
        />
        <Layout.BoatDetailSections id={boat.id} {...sections} />
      </View>
      {isNewContactFormEnabled && (
        <View testID="contact-form-wrapper-view" collapsable={false} onLayout={onContactFormLayout}>
          {contactForm}
        </View>
      )}
      {!isBrokerDealerEnabled && moreBoatsRow}
      {!isPlaceholderData && (
        <PaymentCalculator
          price={String(normalizedBoat.price || '')}
          year={normalizedBoat.year}
          isFromDealer={isFromDealer}
          conditions={conditions}
        />
      )}
      {isBrokerDealerEnabled && (
        <>
          <BrokerDealerSection boatId={String(boat.id)} onPhonePress={logPhoneLead} />
          {moreBoatsRow}
        </>
      )}
      {!isNewContactFormEnabled && contactForm}
    </>
  );
};

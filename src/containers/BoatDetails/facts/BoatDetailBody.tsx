import { View } from 'react-native';

import type { NormalizedBoatDetails } from '@/utils/boats/details';
import type { BoatDetailsApiRecord, ListingSummary } from '@/utils/boats/types';
import { useBrokerDealerFlag } from '@/utils/remoteConfig';

import { PaymentCalculator } from '../calculator/PaymentCalculator';
import { BrokerDealerSection } from '../seller/BrokerDealerSection';
import { BODY_TEST_IDS } from '../testIds';
import { BoatDetailHeader } from './BoatDetailHeader';
import { BoatDetailInfo } from './BoatDetailInfo';
import { BoatDetailSections } from './BoatDetailSections';
import { MoreBoats } from './MoreBoats';
import { useFormattedBoatDetails } from './useFormattedBoatDetails';
import { usePhoneLead } from './usePhoneLead';

const NO_CONDITIONS = { rateInPercentage: 0, termInMonths: 0 };
/** The handle above the header and some air below it. */
const ROOM_AROUND_HEADER = 30;

interface Props {
  boat: BoatDetailsApiRecord;
  normalizedBoat: NormalizedBoatDetails;
  relatedBoats: readonly ListingSummary[];
  isFromDealer: boolean;
  /** A liked boat's summary stands in for the details. */
  isPlaceholderData: boolean;
  /** Told the height that the collapsed sheet needs. */
  onRenderHeader: (height: number) => void;
}

export const BoatDetailBody = ({
  boat,
  normalizedBoat,
  relatedBoats,
  isFromDealer,
  isPlaceholderData,
  onRenderHeader,
}: Props) => {
  const { isBrokerDealerEnabled } = useBrokerDealerFlag();
  const { rating, ...sections } = useFormattedBoatDetails(boat);
  const logPhoneLead = usePhoneLead(boat);

  const moreBoats = (
    <MoreBoats boats={relatedBoats} normalizedBoat={normalizedBoat} isFromDealer={isFromDealer} />
  );

  return (
    <>
      <View
        testID={BODY_TEST_IDS.HEADER}
        onLayout={({ nativeEvent }) =>
          onRenderHeader(nativeEvent.layout.height + ROOM_AROUND_HEADER)
        }
      >
        <BoatDetailHeader normalizedBoat={normalizedBoat} />
      </View>
      <BoatDetailInfo
        normalizedBoat={normalizedBoat}
        rating={isPlaceholderData ? undefined : rating}
      />
      <BoatDetailSections id={boat.id} {...sections} />
      {!isBrokerDealerEnabled && moreBoats}
      {!isPlaceholderData && (
        <PaymentCalculator
          price={String(normalizedBoat.price || '')}
          year={normalizedBoat.year}
          isFromDealer={isFromDealer}
          conditions={boat.monthlyRate?.conditions ?? NO_CONDITIONS}
        />
      )}
      {isBrokerDealerEnabled && (
        <>
          <BrokerDealerSection boatId={String(boat.id)} onPhonePress={logPhoneLead} />
          {moreBoats}
        </>
      )}
    </>
  );
};

/*
 * Declares the shapes in which boat data and callbacks reach the parts of the boat page: texts for
 * place, engines and details, and props for the gallery, the seller's section and the payment
 * calculator. It holds types alone and leaves nothing at run time.
 */
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import type { DetailSection, MonthlyPaymentConditions } from '@/utils/boats/types';
import type { ImageSourceObject } from '@/utils/images';

export interface BoatLocationText {
  /** City, state and zip. */
  address: string;
  country: string;
}

export interface EngineText {
  header: string;
  data: string[];
}

export interface BoatDetailSectionsProps {
  /**
   * A number here, whereas `BrokerDealerSectionProps` takes its `boatId` as a string; convert one
   * before comparing them.
   */
  id: number;
  /** HTML or plain text, as the seller wrote it. */
  description: string;
  boatLocationDescription: BoatLocationText;
  engines: readonly EngineText[];
  details: readonly DetailSection[];
}

export interface FullScreenImageGalleryProps {
  initialImageIndex: number;
  images: readonly ImageSourceObject[];
  /** Called with the photo last shown. */
  onClose: (index: number) => void;
  viewItemReporter: (index: number) => void;
  normalizedBoat: NormalizedBoatDetails;
  handleSharePress: () => void;
}

export interface BrokerDealerSectionProps {
  boatId: string;
  onPhonePress: () => void;
}

export interface PaymentCalculatorProps {
  /** As displayed, "$125,000". */
  price?: string;
  year?: number;
  isFromDealer: boolean;
  conditions: MonthlyPaymentConditions;
}

/*
 * Reports one like to Branch, the marketing tracker, analytics and the ad service. All but the
 * analytics event run through `attempt`, which turns a failure into a crash report so that the
 * next service still gets its turn. Only the marketing call is awaited, so the returned promise
 * does not wait for Branch or the ad service.
 */
import { adEvents } from '@/platform/adEvents';
import { crashReports } from '@/platform/crashReports';
import { DEFAULT_CURRENCY } from '@/shared/constants/units';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { formatBoatProductName } from '@/utils/boats/texts';
import { trackLikeBoat } from '@/utils/marketing';
import { branchEvents } from '@/utils/marketing/branchEvents';

export interface ReportedBoat {
  id?: number | string;
  make?: string;
  model?: string;
  class?: string;
  year?: number;
}

const ADDED_TO_CART = 'fb_mobile_add_to_cart';

/** A service that fails is reported, and the like goes on. */
const attempt = async (report: () => unknown): Promise<void> => {
  // Calling and awaiting inside the try catches a synchronous throw as well as a rejected promise.
  try {
    await report();
  } catch (error) {
    // Nothing awaits the crash report, so its own rejection is dropped here.
    crashReports.recordError(error, 'Error reporting a like').catch(() => {});
  }
};

/** Tells the outside services about a like, in this order. */
export const reportLike = async (boat: ReportedBoat, eventParams: Record<string, string>) => {
  const id = String(boat.id ?? '');
  const { make = '', model, year } = boat;

  void attempt(() =>
    branchEvents.trackSaveBoatEvent({
      sku: id,
      product_name: formatBoatProductName(boat),
      product_brand: make,
    }),
  );
  await attempt(() => trackLikeBoat({ imtId: id, class: boat.class, make, model, year }));
  sendEvent(FIREBASE_EVENTS.BOAT_SAVED, eventParams);
  void attempt(() =>
    adEvents.logEvent(ADDED_TO_CART, {
      fb_content_id: id,
      fb_content_type: 'product',
      fb_currency: DEFAULT_CURRENCY,
    }),
  );
};

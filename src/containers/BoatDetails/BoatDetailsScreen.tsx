/*
 * Shows the details page of one boat: a photo gallery, the details sheet, a navigation bar and a
 * footer, with a full-screen gallery and a contact form that open as layers above them. The
 * wrapper reads the id from the route and sets up the providers; the screen inside loads the boat
 * and holds the state its children share, namely the current photo and which layer is open.
 * Without a boat, a failed or waiting query replaces the page with an error view. Otherwise the
 * page renders at once, also while loading, and fills in as the data arrives.
 */
import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ContactFormAnalytics } from '@/containers/Contact/ContactFormAnalytics';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { useDebouncedCallback } from '@/lib/useDebouncedCallback';
import { SCREENS, type PageParams } from '@/navigation';
import { useBackKey } from '@/platform/backKey';
import { useBoat } from '@/queries/boats';
import { legacyColors } from '@/theme';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  PAGE_LOCATION,
  sendEvent,
} from '@/utils/analytics';
import { handleOnPressShare } from '@/utils/boats/share';
import { formatContactFormPreFilledComment } from '@/utils/boats/texts';
import { isGone } from '@/utils/http';
import { PerformanceMetricsTracker } from '@/utils/PerformanceMetricsTracker';
import { useNewBDPTabFlag } from '@/utils/remoteConfig';

import { BoatDetailsError } from './BoatDetailsError';
import { BoatDetailsFooter } from './BoatDetailsFooter';
import { BoatDetailsNavBar } from './BoatDetailsNavBar';
import { BoatFailure } from './BoatFailure';
import { BoatLeadIdsProvider } from './BoatLeadIdsProvider';
import { reportPhoneLead } from './callSeller';
import { NoBoatFound } from './NoBoatFound';
import { BoatVerticalGallery } from './photos/BoatVerticalGallery';
import { FullScreenImageGallery } from './photos/FullScreenImageGallery';
import { BoatDetailContent } from './sheet/BoatDetailContent';
import { PullableContentProvider } from './sheet/PullableContentProvider';
import { useBoatLeadNavigation } from './useBoatLeadNavigation';
import { useBoatView } from './useBoatView';

/** Ends the page's load-time trace once the JS thread is idle after rendering. */
const stopPerformanceTraceOnRender = (): void => {
  // The container's onLayout starts this, on mount and again when its layout changes. Waiting for
  // idle time counts the JS work of the first render towards the load time.
  requestIdleCallback(() => {
    void PerformanceMetricsTracker.getInstance().stopTrace(SCREENS.SINGLE_LISTING);
  });
};

/**
 * Built once, so that each render passes the same exit animation to the gallery layer.
 */
const FADE_OUT = FadeOut.duration(400);

const BoatDetailsScreen = ({ boatId }: { boatId: string }) => {
  // In this component the flag just gates the boat's smsOptIn on its way to the contact form.
  const { isNewBDPTabEnabled } = useNewBDPTabFlag();
  const query = useBoat({ id: boatId });
  // Placeholder data already makes boat defined, so a defined boat does not mean that the full
  // record has arrived; isPlaceholderData tells the two apart.
  const { data: boat, media, normalizedBoat, isPlaceholderData } = query;
  // Shared by both galleries: a press in the vertical one sets it, the full-screen one starts from
  // it and writes back the photo it was closed at.
  const [activeIndex, setActiveIndex] = useState(0);
  const [isGalleryOpen, setIsGalleryOpen] = useState(false);
  // Serves as the key of the vertical gallery. Its value means nothing by itself; a change forces
  // a remount.
  const [columnStarts, setColumnStarts] = useState(0);
  const [isMessageOpen, setIsMessageOpen] = useState(false);

  // Without the fallback, String(undefined) would report the text "undefined" as the listing while
  // no boat is loaded.
  const listingId = String(boat?.id ?? '');
  const openMessage = (params: { action_label: string; detailed_page_name?: string }) => {
    sendEvent(FIREBASE_EVENTS.MODAL_ACTION, {
      action_type: ACTION_TYPE.MODAL_OPEN,
      listing_id: listingId,
      ...params,
    });
    setIsMessageOpen(true);
  };

  const { handleAddBoatLead } = useBoatLeadNavigation(boatId);
  const closeMessage = () => setIsMessageOpen(false);
  // useIsFocused is a hook and has to stay first in the condition: behind isMessageOpen it would
  // run in some renders and not in others. Requiring a boat ties the handler to a form that can
  // really be shown.
  useBackKey(
    () => {
      closeMessage();
      return true;
    },
    useIsFocused() && isMessageOpen && boat !== undefined,
  );

  useBoatView({ boat, isPlaceholderData });
  const share = useDebouncedCallback(() => {
    if (boat) void handleOnPressShare(boat);
  });
  // The placeholder data from a list card has no URL to share.
  const handlePressShare = isPlaceholderData ? undefined : share;

  // Hooks belong above this line, since the returns below would skip them in some renders. A boat
  // already in hand stays on the page even if a later request fails. The gone case is tested first
  // because its error would also satisfy the next check, which offers a retry.
  if (!boat && isGone(query.error)) {
    return (
      <BoatDetailsError>
        <NoBoatFound boatId={boatId} />
      </BoatDetailsError>
    );
  }
  // Without a connection the query waits instead of failing.
  if (!boat && (query.isError || query.isPaused)) {
    return (
      <BoatDetailsError>
        <BoatFailure known={query.standIn} retry={query.refetch} />
      </BoatDetailsError>
    );
  }

  // The zIndex values stack the form (4) over the full-screen gallery (2). An open form unmounts
  // the page, which starts afresh from activeIndex afterwards, while an open full-screen gallery
  // stays mounted beneath the form and is hidden from screen readers.
  return (
    <SafeAreaView
      edges={['bottom']}
      style={styles.container}
      onLayout={stopPerformanceTraceOnRender}
    >
      {!isMessageOpen && (
        <View testID="boat_details_screen" aria-hidden={isGalleryOpen} style={styles.page}>
          <BoatVerticalGallery
            key={columnStarts}
            media={media}
            activeIndex={activeIndex}
            isLoading={!boat}
            isComplete={!isPlaceholderData}
            handleOpenFullScreenGallery={(index) => {
              // Both updates land in one render, so the full-screen gallery mounts with the
              // pressed photo as its initial one.
              setActiveIndex(index);
              setIsGalleryOpen(true);
            }}
            handleOpenRequestImageForm={() =>
              openMessage({ action_label: 'request more pictures button' })
            }
          />
          <BoatDetailContent boatId={boatId} />
          <BoatDetailsNavBar normalizedBoat={normalizedBoat} handlePressShare={handlePressShare} />
        </View>
      )}
      {isGalleryOpen && normalizedBoat && (
        <Animated.View
          aria-hidden={isMessageOpen}
          entering={FadeIn}
          exiting={FADE_OUT}
          style={styles.gallery}
        >
          <FullScreenImageGallery
            initialImageIndex={activeIndex}
            images={media}
            normalizedBoat={normalizedBoat}
            handleSharePress={handlePressShare}
            isCovered={isMessageOpen}
            viewItemReporter={() =>
              sendEvent(FIREBASE_EVENTS.IMAGE_INTERACTION, {
                detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
                action_type: 'image_view',
                listing_id: listingId,
              })
            }
            onClose={(index) => {
              // Remounts the vertical gallery at the photo that was viewed last.
              if (index !== activeIndex) setColumnStarts((count) => count + 1);
              // Opened at photo 2 and closed at 5, the counter goes from 0 to 1 and the vertical
              // gallery remounts with activeIndex 5. Closed at 2, the key stays and so does the
              // mounted gallery.
              setActiveIndex(index);
              setIsGalleryOpen(false);
            }}
          />
        </Animated.View>
      )}
      {isMessageOpen && boat && normalizedBoat && (
        <SafeAreaView testID="message_overlay" edges={['top', 'bottom']} style={styles.message}>
          <ContactFormAnalytics
            imtId={boatId}
            boat={normalizedBoat}
            oemDetails={boat.oemDetails}
            leadValidation={boat.leadValidation}
            smsOptIn={isNewBDPTabEnabled && boat.smsOptIn}
            isWaiting={isPlaceholderData}
            contactFormPreFilledComment={formatContactFormPreFilledComment(normalizedBoat)}
            handleOnBack={closeMessage}
            onContactSubmission={() => {
              // Closing the form also brings back the page that the open form had unmounted.
              handleAddBoatLead();
              closeMessage();
            }}
            onDealerCardPhonePress={() => reportPhoneLead(boat, PAGE_LOCATION.CONTACT_FORM)}
          />
        </SafeAreaView>
      )}
      <BoatDetailsFooter
        boatId={boatId}
        boat={boat}
        isMessageOpen={isMessageOpen}
        onMessage={() =>
          openMessage({
            detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
            action_label: ACTION_LABEL.MESSAGE_BUTTON,
          })
        }
      />
    </SafeAreaView>
  );
};

/**
 * The providers have to be ancestors of BoatDetailsScreen, because a component cannot read a
 * context that it provides in its own output.
 */
export const BoatDetailScreenWrapper = () => {
  const { boatId } = useRoute<RouteProp<PageParams, 'singlelisting'>>().params;
  return (
    <ScreenLayout>
      <BoatLeadIdsProvider>
        <PullableContentProvider>
          <BoatDetailsScreen boatId={String(boatId)} />
        </PullableContentProvider>
      </BoatLeadIdsProvider>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({
  container: { position: 'absolute', inset: 0, zIndex: 100, backgroundColor: legacyColors.card },
  page: { flex: 1 },
  message: { position: 'absolute', inset: 0, zIndex: 4, backgroundColor: legacyColors.card },
  gallery: { position: 'absolute', inset: 0, zIndex: 2 },
});

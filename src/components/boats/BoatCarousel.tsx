/*
 * Shows a list of boats in one of three forms: a card for an empty list, a still row, or a looping
 * row with dots. The looping row reports the index at which it comes to rest, and that state moves
 * the dots. Starting anew sets the index to 0 and changes the row's key, which mounts it afresh;
 * this happens when the location changes, when the list shrinks below the index, or when the user
 * returns to the screen. The first list with boats is reported once per mount.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';
import { useRouteName } from '@/navigation';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';

import { Card, type CarouselBoat } from './BoatCarouselCard';
import { BOAT_CARD_WIDTH, CAROUSEL_HORIZONTAL_PADDING, GAP } from './carouselSizes';
import { EmptyCard, type EmptyCardProps } from './EmptyCard';
import { LoopingRow } from './LoopingRow';
import { PaginationDots } from './PaginationDots';

/** Calls back when the user comes back to the screen, not when it first shows. */
const useReturn = (onReturn: () => void) => {
  // Reading the context directly gives undefined outside a navigator, and the hook then does
  // nothing.
  const navigation = useContext(NavigationContext);
  // Set only by a blur, so the focus event of the first visit does not count as a return.
  const wasLeft = useRef(false);
  // Lets the listeners call the latest callback without subscribing again on each render.
  const handleReturn = useEffectEvent(onReturn);

  useEffect(() => {
    const removers = [
      navigation?.addListener('blur', () => {
        wasLeft.current = true;
      }),
      navigation?.addListener('focus', () => {
        if (wasLeft.current) handleReturn();
        wasLeft.current = false;
      }),
    ];
    return () => removers.forEach((remove) => remove?.());
  }, [navigation]);
};

interface StillRowProps {
  boats: readonly CarouselBoat[];
  location: string;
  route: string;
}

/** One to three boats need no carousel. */
const StillRow = ({ boats, location, route }: StillRowProps) => {
  // Three boats share the whole width; one or two keep the usual card width.
  const isFull = boats.length === 3;
  return (
    <View testID={`${snakeCase(location)}_row`} style={styles.still}>
      {boats.map((boat, index) => (
        <View key={`${boat.id}-${index}`} style={isFull ? styles.share : styles.slot}>
          <Card boat={boat} location={location} iteration={index} route={route} flexible />
        </View>
      ))}
    </View>
  );
};

/**
 * The still row's own test for a full row uses the same number, so the two belong together.
 */
const MOST_STILL_BOATS = 3;

interface BoatCarouselProps {
  boats: CarouselBoat[];
  /** The list's name, in test ids and analytics. */
  location: string;
  /**
   * The outer width; the padding is taken off before the row gets it.
   */
  width: number;
  empty?: EmptyCardProps;
}

/** A short list of boats: a still row up to three, a looping carousel from four on. */
export const BoatCarousel = ({ boats, location, width, empty }: BoatCarouselProps) => {
  const route = useRouteName() ?? '';
  const [activeIndex, setActiveIndex] = useState(0);
  const [rebuilds, setRebuilds] = useState(0);
  // The location of the last render, kept to notice a change.
  const [shownLocation, setShownLocation] = useState(location);
  const isReported = useRef(false);

  const startAnew = () => {
    setActiveIndex(0);
    setRebuilds((count) => count + 1);
  };

  // Setting state during render makes React render again at once, before the children see an
  // outdated index. With index 5 and a list cut to 4 boats, 5 >= 4 starts anew at 0. The check for
  // an index above 0 stops an empty list, where 0 >= 0 holds, from looping endlessly.
  if (shownLocation !== location) {
    setShownLocation(location);
    startAnew();
  } else if (activeIndex > 0 && activeIndex >= boats.length) {
    startAnew();
  }
  useReturn(startAnew);

  // An empty list leaves the flag unset, so boats that load later are still reported. Later
  // changes of boats or location send nothing more.
  useEffect(() => {
    if (isReported.current || boats.length === 0) return;
    isReported.current = true;
    sendEvent(FIREBASE_EVENTS.VIEW_ITEM_LIST, {
      detailed_page_name: route,
      item_list_name: location,
      items: boats.map((boat) => buildBoatProductFirebase({ ...boat, id: boat.id ?? '' })),
    });
  }, [boats, location, route]);

  if (boats.length === 0) return <EmptyCard {...empty} />;
  if (boats.length <= MOST_STILL_BOATS) {
    return <StillRow boats={boats} location={location} route={route} />;
  }

  // The negated test also catches NaN, which a plain comparison with <= 0 would let through.
  const windowWidth = Math.round(width - CAROUSEL_HORIZONTAL_PADDING);
  if (!(windowWidth > 0)) return null;

  return (
    <View testID={`${snakeCase(location)}_carousel`} style={styles.container}>
      <LoopingRow
        key={`${location}-${rebuilds}`}
        count={boats.length}
        width={windowWidth}
        onRest={setActiveIndex}
        renderCard={(index) => (
          <Card boat={boats[index]!} location={location} iteration={index} route={route} />
        )}
      />
      <PaginationDots total={boats.length} activeIndex={activeIndex} location={location} />
    </View>
  );
};

const styles = StyleSheet.create({
  still: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: CAROUSEL_HORIZONTAL_PADDING,
  },
  slot: { width: BOAT_CARD_WIDTH },
  share: { flex: 1 },
  container: { alignSelf: 'stretch', gap: 8 },
});

/*
 * Chooses and orders the key facts of a boat and holds the icon for each label, leaving the
 * drawing to the layouts. The normalized boat gives most facts at once, while the engine facts
 * come from the rating, which may arrive later. Facts without a value are dropped at the end, so
 * callers get only rows with text in them.
 */
import Anchor from 'lucide-react-native/icons/anchor';
import Calendar from 'lucide-react-native/icons/calendar';
import DollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import Clock from 'lucide-react-native/icons/clock';
import Cog from 'lucide-react-native/icons/cog';
import Ruler from 'lucide-react-native/icons/ruler';
import Ship from 'lucide-react-native/icons/ship';
import User from 'lucide-react-native/icons/user-round';

import type { formatBoatRatings, NormalizedBoatDetails } from '@/utils/boats/details';
import { getBoatSellerType } from '@/utils/boats/sellerType';

export enum LabelEnum {
  Price = 'Price',
  Make = 'Make',
  Model = 'Model',
  Length = 'Length',
  Year = 'Year',
  Engines = 'Engines',
  EngineHours = 'Engine Hours',
  Seller = 'Seller',
}

/**
 * Typed as a Record, so a new label does not compile until it has an icon.
 */
export const ICONS: Record<LabelEnum, typeof Anchor> = {
  [LabelEnum.Price]: DollarSign,
  [LabelEnum.Make]: Ship,
  [LabelEnum.Model]: Anchor,
  [LabelEnum.Length]: Ruler,
  [LabelEnum.Year]: Calendar,
  [LabelEnum.Engines]: Cog,
  [LabelEnum.EngineHours]: Clock,
  [LabelEnum.Seller]: User,
};

/**
 * Stands in for the engine facts while there is no rating, so their rows are already in place when
 * it comes.
 */
const NOT_KNOWN_YET = '…';

export interface BoatDetailInfoProps {
  normalizedBoat: NormalizedBoatDetails;
  /** Missing until the details have arrived. */
  rating?: ReturnType<typeof formatBoatRatings>;
}

/** The facts that every buyer asks for first, without those that the listing does not tell. */
export const getKeyFacts = ({ normalizedBoat, rating }: BoatDetailInfoProps) => {
  const { price, make, model, length, year } = normalizedBoat;
  // The order here is the order on screen.
  const facts: [label: LabelEnum, value: number | string | undefined][] = [
    [LabelEnum.Price, price],
    [LabelEnum.Make, make],
    [LabelEnum.Model, model],
    [LabelEnum.Length, length],
    [LabelEnum.Year, year],
    [LabelEnum.Engines, String(rating?.engines ?? NOT_KNOWN_YET)],
    [LabelEnum.EngineHours, String(rating?.engineHours ?? NOT_KNOWN_YET)],
    [LabelEnum.Seller, getBoatSellerType(normalizedBoat) || 'N/A'],
  ];
  // Drops undefined, empty strings and the number 0, so a price of 0 gives no row. The engine
  // facts are strings by now: 0 engine hours became "0", which is truthy and stays.
  return facts.flatMap(([label, value]) => (value ? [{ label, value: String(value) }] : []));
};

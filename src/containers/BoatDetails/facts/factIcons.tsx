/*
 * Makes the icons of the key facts from Lucide pictures, all with the same size, stroke and
 * default colour.
 */
import Anchor from 'lucide-react-native/icons/anchor';
import Calendar from 'lucide-react-native/icons/calendar';
import DollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import Clock from 'lucide-react-native/icons/clock';
import Cog from 'lucide-react-native/icons/cog';
import Ruler from 'lucide-react-native/icons/ruler';
import Ship from 'lucide-react-native/icons/ship';
import User from 'lucide-react-native/icons/user-round';

const BLUE = '#2976AA';

/**
 * Picture and test ID are fixed once, when the module loads, so each icon is a stable component
 * that React need not remount. Only the colour is left to whoever renders it.
 */
const drawn = (Picture: typeof Anchor, testID?: string) =>
  function KeyFactIcon({ color = BLUE }: { color?: string }) {
    return <Picture testID={testID} size={20} strokeWidth={1.8} color={color} />;
  };

export const Price = drawn(DollarSign, 'price_icon');
export const Make = drawn(Ship, 'make_icon');
export const Model = drawn(Anchor, 'model_icon');
export const Length = drawn(Ruler, 'length_icon');
export const Year = drawn(Calendar, 'year_icon');
export const Engines = drawn(Cog, 'engines_icon');
export const EngineHours = drawn(Clock, 'engine_hours_icon');
/**
 * Takes no test ID, so tests have to find this row by its text.
 */
export const Seller = drawn(User);

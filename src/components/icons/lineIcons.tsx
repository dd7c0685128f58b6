/*
 * Defines the shared line pictograms as one table, each made by `lineIcon` from a Lucide picture
 * and the defaults it departs from. The calls run once when the module loads, so each entry is a
 * finished component with a stable identity, and its default colours are read from the theme at
 * that moment. When rendered, a caller's `stroke` or `color` takes over from the default line
 * colour. Pictures are imported one by one from their own paths, so the bundle needn't take in the
 * whole Lucide set.
 */
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import Award from 'lucide-react-native/icons/award';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BadgeDollar from 'lucide-react-native/icons/badge-dollar-sign';
import Bookmark from 'lucide-react-native/icons/bookmark';
import Camera from 'lucide-react-native/icons/camera';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleChevronDown from 'lucide-react-native/icons/circle-chevron-down';
import CircleChevronUp from 'lucide-react-native/icons/circle-chevron-up';
import CircleUser from 'lucide-react-native/icons/circle-user-round';
import FileText from 'lucide-react-native/icons/file-text';
import Heart from 'lucide-react-native/icons/heart';
import ImageOff from 'lucide-react-native/icons/image-off';
import Info from 'lucide-react-native/icons/info';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import Settings from 'lucide-react-native/icons/settings';
import Locate from 'lucide-react-native/icons/locate-fixed';
import MessageQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import Minus from 'lucide-react-native/icons/minus';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import Plus from 'lucide-react-native/icons/plus';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send-horizontal';
import Share from 'lucide-react-native/icons/share-2';
import Sliders from 'lucide-react-native/icons/sliders-horizontal';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Trash from 'lucide-react-native/icons/trash-2';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import X from 'lucide-react-native/icons/x';
import { Circle } from 'react-native-svg';

import { legacyColors, primitiveColors } from '@/theme';

import { lineIcon } from './lineIcon';

/**
 * These palettes are indexed by shade. In the table below, shades from 700 up are used for lines,
 * and 25 and 100 for the inside of a shape, so a new two-tone icon should pair them likewise.
 */
const { brand, positive, negative, warning } = primitiveColors;
/**
 * An entry that names no colour falls back to `toolbarButton` in `lineIcon`, as `ProfileIcon`
 * does.
 */
const { accent, font } = legacyColors;

/**
 * A dot at the top right of the 24 by 24 drawing. Before its stroke it spans x 16.5 to 23.5 and y
 * 1.5 to 8.5, so it needs the whole box: [3, 3, 18, 18] would cut it off at x 21. The stroke in
 * the card colour sets it apart from the lines beneath. The `key` matters if the element ends up
 * in an array with the picture's own shapes.
 */
const ACTIVE_DOT = (
  <Circle key="active" cx={20} cy={5} r={3.5} fill={accent} stroke={legacyColors.card} />
);

/**
 * A `box` smaller than 24 enlarges the picture and a larger one shrinks it: drawn at 24,
 * `BackButtonIcon` shows 18 units and grows by 24/18, about 1.33, while `SettingsIcon` shows 32
 * and shrinks to 0.75. Even `inside: 'none'` has an effect: `LikeBoatIcon` starts out empty, yet a
 * caller's `fill` colours its interior instead of its line. Keys must not clash with those of
 * `controlIcons`, which is spread later into `icons` and would win.
 */
export const lineIcons = {
  CloseButtonIcon: lineIcon({ picture: X, box: [4, 4, 16, 16] }),
  BackButtonIcon: lineIcon({ picture: ArrowLeft, box: [3, 3, 18, 18] }),
  ChevronLeftIcon: lineIcon({ picture: ChevronLeft }),
  ShareBoatIcon: lineIcon({ picture: Share }),
  ProfileIcon: lineIcon({ picture: CircleUser }),
  SettingsIcon: lineIcon({ picture: Settings, box: [-4, -4, 32, 32] }),
  PreQualifiedIcon: lineIcon({ picture: BadgeDollar }),
  EmailIcon: lineIcon({ picture: Mail }),
  TermsIcon: lineIcon({ picture: FileText }),
  LogoutIcon: lineIcon({ picture: LogOut }),
  RightArrowIcon: lineIcon({ picture: ChevronRight, box: [8, 5, 8, 14] }),

  DownArrowIcon: lineIcon({ picture: ChevronDown }),
  UpArrowIcon: lineIcon({ picture: ChevronUp }),
  CircleChevronDown: lineIcon({ picture: CircleChevronDown, color: brand[700] }),
  CircleChevronUp: lineIcon({ picture: CircleChevronUp, color: brand[700] }),
  ExpandIcon: lineIcon({ picture: Plus, box: [3, 3, 18, 18] }),
  CollapseIcon: lineIcon({ picture: Minus, box: [3, 3, 18, 18] }),

  SearchIcon: lineIcon({ picture: Search, color: font.placeHolder }),
  MagnifyingGlassIcon: lineIcon({ picture: Search, color: font.placeHolder }),
  NlpSearchInactiveIcon: lineIcon({ picture: Sparkles, color: brand[700] }),
  NlsInfieldButtonIcon: lineIcon({ picture: Camera, color: brand[700] }),
  TrendingUpIcon: lineIcon({ picture: TrendingUp, color: font.placeHolder }),
  FilterSettingsIcon: lineIcon({ picture: Sliders }),
  NlpFiltersIcon: lineIcon({ picture: Sliders, color: brand[700], extra: ACTIVE_DOT }),
  NlpFiltersInactiveIcon: lineIcon({ picture: Sliders }),
  SortSearchIcon: lineIcon({ picture: ArrowDownUp, box: [2, 2, 20, 20], color: accent }),
  BookmarkIcon: lineIcon({ picture: Bookmark, box: [3.75, 1, 16.5, 22], color: accent }),
  XIcon: lineIcon({ picture: X, box: [4, 4, 16, 16], color: brand[950] }),
  LocationIcon: lineIcon({ picture: Locate, color: brand[700] }),

  LikeBoatIcon: lineIcon({ picture: Heart, inside: 'none' }),
  PriceDropIcon: lineIcon({ picture: TrendingDown, color: positive[800] }),
  InfoTooltipIcon: lineIcon({ picture: Info, color: accent, inside: 'none' }),
  PhoneIcon: lineIcon({ picture: Phone, color: brand[700] }),
  VerifiedBrokerIcon: lineIcon({ picture: BadgeCheck, color: brand[700], inside: brand[100] }),
  DealerBadgeGold: lineIcon({ picture: Award, color: '#9A7200', inside: '#FFD766' }),
  DealerBadgeSilver: lineIcon({ picture: Award, color: '#5F6B76', inside: '#D9E0E6' }),
  DealerBadgeBronze: lineIcon({ picture: Award, color: '#8A4B1F', inside: '#EBB78F' }),

  EditIcon: lineIcon({ picture: Pencil, color: brand[700] }),
  DeleteIcon: lineIcon({ picture: Trash, color: brand[700] }),
  SendIcon: lineIcon({ picture: Send, color: brand[700], inside: brand[100] }),
  IsolationMode: lineIcon({
    picture: MessageQuestion,
    color: brand[700],
    inside: brand[100],
    size: 60,
  }),

  CheckMarkIcon: lineIcon({ picture: CircleCheck, color: legacyColors.color.success }),
  InfoIcon: lineIcon({ picture: Info, color: legacyColors.color.secondary }),
  WarningIcon: lineIcon({ picture: TriangleAlert, color: '#FB0000' }),
  CheckCircle: lineIcon({ picture: CircleCheck, color: positive[800], inside: positive[25] }),
  Error: lineIcon({ picture: CircleAlert, color: negative[800], inside: negative[25] }),
  ErrorIcon: lineIcon({ picture: ImageOff, color: negative[800], size: 64 }),
  TipIcon: lineIcon({ picture: Lightbulb, color: warning[800] }),
  WifiRangeIcon: lineIcon({ picture: WifiOff, color: brand[700], size: 122 }),
};

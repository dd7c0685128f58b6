/*
 * Gathers the kit's icons under fixed names, so that components pick a drawing from one table
 * instead of importing it themselves. Library drawings are passed on unchanged, except for the
 * Filled entries, which filled wraps so that the given colour becomes the fill.
 */
import Bold from 'lucide-react-native/icons/bold';
import Camera from 'lucide-react-native/icons/camera';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import CircleX from 'lucide-react-native/icons/circle-x';
import Eye from 'lucide-react-native/icons/eye';
import Headset from 'lucide-react-native/icons/headset';
import Heart from 'lucide-react-native/icons/heart';
import History from 'lucide-react-native/icons/history';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import Info from 'lucide-react-native/icons/info';
import Italic from 'lucide-react-native/icons/italic';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import MessageQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import ScanSearch from 'lucide-react-native/icons/scan-search';
import ArrowOut from 'lucide-react-native/icons/square-arrow-out-up-right';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Underline from 'lucide-react-native/icons/underline';
import type { ComponentType } from 'react';

import { surface } from '../theme';

/**
 * The props a drawing must accept, whether it comes straight from the library or out of filled.
 */
export type IconDrawing = ComponentType<{ size?: number; color?: string; testID?: string }>;

/** A filled disc, its sign left white. */
const filled = (Drawing: typeof Info): IconDrawing =>
  function FilledIcon({ color, ...props }) {
    // The colour has been taken out of the props, so it reaches the fill alone; the stroke, and
    // with it the sign, gets the surface colour.
    return <Drawing {...props} color={surface.primary} fill={color} />;
  };

/**
 * The satisfies check tests each entry against IconDrawing but keeps the exact keys, so a misspelt
 * icon name fails to compile. A Record annotation would accept any string as a key.
 */
export const icons = {
  TriangleAlert,
  LockKeyhole,
  ChevronDown,
  Bold,
  Italic,
  Underline,
  FilledCheck: filled(CircleCheck),
  FilledAlert: filled(CircleAlert),
  FilledInfo: filled(Info),
  Info,
  Camera,
  CircleX,
  ImagePlus,
  CircleQuestionMark,
  CircleCheck,
  ArrowOut,
  ScanSearch,
  Eye,
  Heart,
  History,
  Headset,
  MessageQuestion,
} satisfies Record<string, IconDrawing>;
